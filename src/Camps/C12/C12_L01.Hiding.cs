/*
 * Builds the hide and seek game and runs it. V2 lines up six scenes with the countries and hands
 * them to HideAndSeek as arrays that share one index. Init_Screen lays all the pictures, writing
 * lines and buttons on top of each other, and Seek shows those of the current country, cnt. A
 * press on the button starts Look, which lets the base class judge the word and calls Seek again
 * if cnt has moved on.
 */
using static Kestova.Camps.Views;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox plays hide and seek in six countries. Whoever hides there comes out when the country's name is written.
public sealed partial class C12_L01
{
    public Node V2()
    {
        // The flag stands on the side away from the hider: at -880 when the animal is on the
        // right, as the parrot at 400, and at 480 when it is on the left, as the deer at -600.
        const float feet = -350, left = -880, right = 480;
        static Node Fox(Pose pose, float x = -290) => Posted(x, pose, 1.15f, feet);
        (string Seeks, string Who, string Finds, float Flag, Node Land, IPiece?[] Hides, IPiece?[] ComesOut)[] hidden =
        [
            ("Who's behind that bush in Brazil?", "🦜", "Boo! Welcome to Brazil!", left,
                View(new(Place.Jungle), 1.5f, 0, 40),
                [Friend("🦜", 400, Pose.Stand, 1.7f, feet), Near("bush", 400, -240, 820), Fox(Pose.Ask)],
                [Near("bush", 560, -240, 820), Fox(Pose.Mouth).Feels(Feeling.Surprised), Friend("🦜", 330, Pose.Cheer, 1.9f, feet)]),
            ("Help! The trees in Canada have eyes!", "🦌", "Canada is cold. Let's run!", right,
                View(new(Place.Snow, Mood.Evening | Mood.Snow), 1.4f, 0, 40),
                [Friend("🦌", -600, Pose.Stand, 1.45f, feet), Near("bush snow", -620, -240, 760), Fox(Pose.Shoulders, 170).Feels(Feeling.Scared)],
                [Near("bush snow", -760, -240, 700), Posted(-130, Pose.RideAHorse, 1.7f, feet, "🦌").Feels(Feeling.Scared)]),
            ("A pyramid in Egypt has two ears!", "🐪", "Egypt is full of sand, and now you are, too!", left,
                View(new(Place.Desert), 1.3f, 0, 40),
                [Friend("🐪", 500, Pose.Stand, 1.8f, feet).FacingRight(), Pic("pyramid", 320, -90, 640), Fox(Pose.UseATelescope)],
                [Pic("pyramid", 660, -90, 640), Fox(Pose.Fall, -200), Friend("🐪", 330, Pose.Cheer, 1.7f, feet)]),
            ("In India I can only see flowers.", "🐘", "India is hot. Here's a shower!", right,
                View(new(Place.River, Mood.Evening), 1.6f, 0, 40),
                [Friend("🐘", -500, Pose.Stand, 1.9f, feet), Near("tulips", -560, -280, 560), Fox(Pose.Shrug, 200)],
                [Pic("elephant sprays", -500, 10, 860).Mirrored(), Pic("💦", -80, 230, 300).Floating().Bobs(60, -40, .2f), Fox(Pose.Laugh, 200)]),
            ("Is that tree in Kenya looking at me?", "🦒", "Kenya is sunny. I need your hat!", left,
                Camps.Kenya.View(1.4f, 0, 40),
                [Friend("🦒", 640, Pose.Stand, 1.45f, feet), Pic(Camps.Kenya.Acacia, 640, -130, 560), Fox(Pose.PointUp).PutsOn("👒")],
                [Pic(Camps.Kenya.Acacia, 760, -100, 620), Friend("🦒", 330, Pose.Cheer, 1.35f, feet), Pic("👒", 330, 440, 230).Floating(), Fox(Pose.Head).Feels(Feeling.Surprised)]),
            ("This hat in Mexico has got four feet!", "🐕", "Woof! Mexico has the biggest hats!", right,
                View(new(Place.Market, Mood.Night), 1.4f, 0, 40),
                [Friend("🐕", -520, Pose.Stand, 1.5f, feet), Pic(Sombrero, -520, 90, 760).Floating().Wobbles(4, .5f), Fox(Pose.Think, 170)],
                [Friend("🐕", -520, Pose.Cheer, 1.7f, feet), WithHat(Friend("fox", 100, Pose.PlayTheGuitar, 1.1f, feet))]),
        ];
        var board = TypingBoard(out var field, out var send, longest: 10);
        send.Add(new C_Btn_Submit { x_Obj = send["wrong"] });
        // Row times column, 2 × 3, matches the six countries. The names, gaps, lines and pictures
        // must keep the order of countries, because nothing but the index joins them. The name is
        // cut from the text but stays in the sound: "that bush in Brazil?" is read as "that bush
        // in …?".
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

    /// <summary>
    /// The base class goes first, since lineEdit and submit are used right after it and need an
    /// entry for each picture.
    /// </summary>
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
        // The pictures' parent was built hidden. It appears only now, when Seek has left one of
        // them showing.
        obj[0].Parent!.Show();
    }

    static void Lie(Node piece, Node like) => (piece.AnchorMin, piece.AnchorMax, piece.Position, piece.Size) = (like.AnchorMin, like.AnchorMax, like.Position, like.Size);

    /// <summary>
    /// Needs cnt to be below the number of countries, as told[cnt] has no entry beyond the last.
    /// </summary>
    void Seek()
    {
        foreach (var pieces in new[] { obj, lineEdit, submit }) pieces.ShowOnly(cnt);
        Narrate(told[cnt]._questionText, told[cnt]._questionAudio);
    }

    /// <summary>
    /// The same word is expected in whichever field asks, and null once cnt has passed the last
    /// country.
    /// </summary>
    protected override string? Expects(InputField field) => problems.ElementAtOrDefault(cnt);

    /// <summary>
    /// Takes idx and temp as they are at the touch, because Look goes on a frame later, when they
    /// may have changed.
    /// </summary>
    public override void OnClick_Submit_Btn() => Run(Look(idx, temp));

    Steps Look(int country, string[] written)
    {
        // What is said in the moment of a touch isn't waited for.
        yield return Wait.Frame;
        // A second press that was still waiting when the first one moved cnt on ends here, so it
        // can't count for the next country.
        if (country != cnt) yield break;
        (idx, temp) = (country, written);
        // The word must match exactly, capital letter included. A wrong one gets no line from
        // here.
        if (written[0] == problems[country]) Narrate(told[country]._extraQuestion, told[country]._extraAudio);
        base.OnClick_Submit_Btn();
        // The base call shows its verdict through cnt. After Brazil, 0 means a wrong word, so the
        // picture stays, and 1 leads on to Canada. After Mexico cnt is 6, and there is nothing
        // left to seek.
        if (cnt == country || cnt == problems.Length) yield break;
        yield return HeardOut(3);
        Seek();
    }
}
