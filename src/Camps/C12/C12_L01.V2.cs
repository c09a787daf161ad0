using static Kestova.Camps.Views;

namespace Kestova.Camps;

// Fox plays hide and seek in six countries. Whoever hides there comes out when the country's name is written.
public sealed partial class C12_L01
{
    public Node V2()
    {
        const float feet = -350, left = -880, right = 480;
        static Node Fox(Pose pose, float x = -290) => Posted(x, pose, 1.15f, feet);
        (string Seeks, string Who, string Finds, float Flag, Node Land, IPiece?[] Hides, Node ComesOut)[] hidden =
        [
            ("Who's behind that bush in Brazil?", "🦜", "Boo! Welcome to Brazil!", left,
                View(new(Place.Jungle), 1.5f, 0, 40),
                [Friend("🦜", 400, Pose.Stand, 1.7f, feet), Near("bush", 400, -240, 820), Fox(Pose.Ask)],
                View(new(Place.Jungle), 2.2f, -200, 200,
                    Posted(-480, Pose.Mouth, 1.6f, -560).Feels(Feeling.Surprised), Friend("🦜", 300, Pose.Cheer, 2.5f, -520), Near("bush", 860, -420, 900))),
            ("Help! The trees in Canada have eyes!", "🦌", "Canada is cold. Let's run!", right,
                View(new(Place.Snow, Mood.Evening | Mood.Snow), 1.4f, 0, 40),
                [Friend("🦌", -600, Pose.Stand, 1.45f, feet), Near("bush snow", -620, -240, 760), Fox(Pose.Shoulders, 170).Feels(Feeling.Scared)],
                View(new(Place.Snow, Mood.Evening | Mood.Snow), 1.9f, 200, 120,
                    Posted(-700, Pose.RideAHorse, 2, -470, "🦌").Feels(Feeling.Scared).Moves(60, -470, .1f, 1.4f), Near("fir snow", 820, -120, 1100))),
            ("A pyramid in Egypt has two ears!", "🐪", "Egypt is full of sand, and now you are, too!", left,
                View(new(Place.Desert), 1.3f, 0, 40),
                [Friend("🐪", 500, Pose.Stand, 1.8f, feet).FacingRight(), Pic("pyramid", 320, -90, 640), Fox(Pose.UseATelescope)],
                View(new(Place.Desert), 1.9f, 200, 100,
                    Friend("🐪", 330, Pose.Cheer, 1.95f, -500), Posted(-380, Pose.Cheer, 1.7f, -690).Feels(Feeling.Surprised).Meant(), Oval(-380, -430, 940, 330, "#F3CF8E", "#DDA95F"))),
            ("In India I can only see flowers.", "🐘", "India is hot. Here's a shower!", right,
                View(new(Place.River, Mood.Evening), 1.6f, 0, 40),
                [Friend("🐘", -500, Pose.Stand, 1.9f, feet), Near("tulips", -560, -280, 560), Fox(Pose.Shrug, 200)],
                View(new(Place.River, Mood.Evening), 2.2f, -200, 160,
                    Pic("elephant sprays", -420, -20, 1060).Mirrored(), Posted(460, Pose.Laugh, 1.6f, -540), Pic("💦", 130, 250, 360).Bobs(60, -40, .2f))),
            ("Is that tree in Kenya looking at me?", "🦒", "Kenya is sunny. I need your hat!", left,
                Camps.Kenya.View(1.4f, 0, 40),
                [Friend("🦒", 640, Pose.Stand, 1.45f, feet), Pic(Camps.Kenya.Acacia, 640, -130, 560), Fox(Pose.PointUp).PutsOn("👒")],
                Camps.Kenya.View(2, -200, 160,
                    Friend("🦒", 300, Pose.Cheer, 2.1f, -880), Pic("👒", 300, 370, 360), Posted(-400, Pose.Head, 1.6f, -560).Feels(Feeling.Surprised))),
            ("This hat in Mexico has got four feet!", "🐕", "Woof! Mexico has the biggest hats!", right,
                View(new(Place.Market, Mood.Night), 1.4f, 0, 40),
                [Friend("🐕", -520, Pose.Stand, 1.5f, feet), Pic(Sombrero, -520, 90, 760).Wobbles(4, .5f), Fox(Pose.Think, 170)],
                View(new(Place.Market, Mood.Night), 2, 200, 140,
                    Friend("🐕", -420, Pose.Cheer, 2.2f, -480), WithHat(Friend("fox", 360, Pose.PlayTheGuitar, 1.4f, -500)), Near("fairy lights lights", 0, 420, 1900))),
        ];
        var board = TypingBoard(out _, out var send, longest: 10);
        send.Add(new C_Btn_Submit { x_Obj = send["wrong"] });
        var part = new HideAndSeek
        {
            row = 2,
            column = 3,
            problems = [.. countries.Select(c => c.Name)],
            gaps = ["Br_z_l", "C_n_d_", "Eg_pt", "Ind__", "K_ny_", "M_x_c_"],
            told = [.. hidden.Zip(countries, (c, its) => new Question
            {
                _questionText = c.Seeks.Replace(its.Name, "…"),
                _questionAudio = Spoken(c.Seeks, "fox"),
                _extraQuestion = c.Finds,
                _extraAudio = Spoken(c.Finds, c.Who),
            })],
            obj = [.. hidden.Select((c, i) => AsPage(Named("picture", Led(c.Land.With(Flagpole(i, c.Flag, feet, 360, 720)), c.Hides, c.ComesOut))))],
            m_inputField = Later(board),
            m_btn = Later(send),
            s_parent = new Node("boards").Fill(),
        };
        return Scene(part, [Later(new Node("countries") { With = { part.obj } }.Fill()), part.s_parent, part.m_inputField, part.m_btn]);
    }
}

/// <summary>One country after the other fills the stage. Its name is heard, and not read before it is written.</summary>
public sealed class HideAndSeek : C12_L01_V2
{
    /// <summary>What is left of each name.</summary>
    public string[] gaps = [];

    /// <summary>What is said before it is written, and after.</summary>
    public Question[] told = [];

    public override void Init_Screen()
    {
        base.Init_Screen();
        for (var i = 0; i < obj.Length; i++)
        {
            obj[i].Fill();
            Lie(lineEdit[i], m_inputField!);
            Lie(submit[i], m_btn!);
            lineEdit[i].Below<InputField>()!.Hint = gaps[i];
        }
        Seek();
        obj[0].Parent!.Show();
    }

    static void Lie(Node piece, Node like) => (piece.AnchorMin, piece.AnchorMax, piece.Position, piece.Size) = (like.AnchorMin, like.AnchorMax, like.Position, like.Size);

    void Seek()
    {
        foreach (var pieces in new[] { obj, lineEdit, submit }) pieces.ShowOnly(cnt);
        Narrate(told[cnt]._questionText, told[cnt]._questionAudio);
    }

    protected override string? Expects(InputField field) => problems.ElementAtOrDefault(cnt);

    public override void OnClick_Submit_Btn() => Run(Look(idx, temp));

    Steps Look(int country, string[] written)
    {
        // What is said in the moment of a touch isn't waited for.
        yield return Wait.Frame;
        if (country != cnt) yield break;
        (idx, temp) = (country, written);
        if (written[0] == problems[country]) Narrate(told[country]._extraQuestion, told[country]._extraAudio);
        base.OnClick_Submit_Btn();
        if (cnt == country || cnt == problems.Length) yield break;
        yield return HeardOut(2.5f);
        Seek();
    }
}
