namespace Kestova.Camps;

// Letters are toy blocks: they spell what happens on a small stage.
public sealed partial class C2_L03
{
    // Where the letters of a word stand in the lake, and how high they are.
    static readonly float[] stones = [-370, -90, 190];

    /// <summary>Where feet stand on a letter.</summary>
    internal static Vector2 OnLetter(int letter) => new(stones[letter], 80);

    public Node V4()
    {
        // Nobody spells from left to right.
        const string buttons = "bagde", row = "gebad";
        float[] places = [.. SideBySide(buttons.Length, 235)];
        var written = Text("", 10, 500, 90, 200, 40, Color.Clear);
        var part = new C2_L03_V4 { wrong = "fx:wrong", success = "fx:win", word = written.Get<Label>() };
        // The first word can be read, too. The others are only heard.
        part.data = [.. new[] { "bag", "bed", "egg", "dad" }.Select((word, i) => new C2_L03_V4_Data
        {
            sel_Array = [.. word.Select(letter => buttons.IndexOf(letter))],
            guidetxt = i == 0 ? "b, a, g. Bag!" : "Listen! …",
            sound = Spoken($"{(i == 0 ? "" : "Listen! ")}{string.Join(", ", word.ToCharArray())}. {word}!"),
            picture = Later(new Node(word) { With = { Waits(word), Later("alive", Alive(word)) } }.Fill()),
        })];
        part.sel_btns = [.. buttons.Select((letter, i) =>
        {
            var (right, wrong) = (RightMark(190, 190), WrongSign(130));
            // They come one after the other, so that the first picture needn't wait for all of them.
            var button = new C2_03_V4_Btn_Sel { idx = i, r_Obj = right, x_Obj = wrong, isdisableR = true, isdisableX = true };
            Group($"{letter}", places[row.IndexOf(letter)], -275, 190, 190, new Shape { Color = Color.Clear }, new Button(), Oval(0, -84, 260, 54, "#FFFFFF70"), Block(letter, 235).Comes(.1f + i * .12f), button, right, wrong);
            return button;
        })];
        part.boarderAnim = Group("hurrah", 0, 0, 0, 0, new PopUp(), Pic("✨", -90, 220, 200));
        return Scene(part,
        [
            .. part.data.Select(d => d.picture),
            Later(written),
            new Node("word") { With = { new BlocksOfTheWord(), stones.Select(x => Group("place", x, -20, 222, 222,
                [Oval(0, -95, 270, 74, "#B9C0CC", "#8D97A8"), .. buttons.Select(letter => Later(Named($"{letter}", AsOne(new PopUp(), Block(letter, 260)))))])) } }.Fill(),
            .. part.sel_btns.Select(b => b.Node),
            part.boarderAnim,
        ]);
    }

    static Node Block(char letter, float size) => Pic($"toy block {letter}", 0, 0, size);

    // A cube of wood, seen from the left and from above.
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void PaintTheBlocks() => Sprite.Paint("toy block", 256, letter =>
    {
        var ink = inks[letter[0] - 'a'];
        return Group("", 0, 0, 512, 512,
            Cut("M -200 -130 L -130 -205 L 205 -205 L 140 -130 Z", 24, ink.Lighter(.45f)),
            Cut("M 140 -130 L 205 -205 L 205 130 L 140 200 Z", 24, ink.Darker(.25f)),
            Box(-30, -35, 360, 350, 34, ink.Lighter(.14f), ink),
            Text(letter, 290, -30, -14, 360, 350, Color.White, weight: 800));
    });

    // Somebody wants to get over to the other side.
    static Node Lake(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.3f, 0, 230,
        [Box(0, -260, 1990, 560, 0, "#62C2F0", "#3C9FD8"), Oval(-860, -95, 560, 200, "#7CC84E", "#5FAE3C"), Oval(730, -95, 760, 220, "#7CC84E", "#5FAE3C"), .. with]);

    static Node Waits(string word) => word switch
    {
        "bag" => Lake(new(Place.SchoolYard), Pic("🎒", 680, 160, 520), Hops(Friend("jun", -770, Pose.Eyes, .72f, -70))),
        "bed" => Lake(new(Place.CampSite, Mood.Night), Near("wooden bed", 610, 90, 640), Hops(Friend("bear", -770, Pose.Stand, .62f, -70).Feels(Feeling.Tired))),
        "egg" => Lake(new(Place.Farm), Pic("🥚", 690, 130, 440), Hops(Friend("🐔", -770, Pose.Stand, 1.1f, -70).FacingRight())),
        _ => Lake(new(Place.Hills, Mood.Evening), Friend("dad", 690, Pose.Beckon, 1, -90), Hops(Friend("mei", -770, Pose.Wave, .72f, -70))),
    };

    static Node Hops(Node who) => who.With(new HopsOverLetters());

    // What happens when they are there.
    static Node Alive(string word) => word switch
    {
        "bag" => Lake(new(Place.SchoolYard), Calls("Teddy is in the bag!", "jun"), Pic("🧸", 740, 290, 320).Bobs(0, 40, .3f), Pic("🎒", 740, 120, 480), Friend("jun", 380, Pose.Laugh, 1.1f, -100)),
        "bed" => Lake(new(Place.CampSite, Mood.Night), Calls("Good night, Bear!", "mei"), Friend("bear", 530, Pose.SleepInBed, 1.1f, -70).Bobs(0, 60, .1f)),
        "egg" => Lake(new(Place.Farm), Calls("Hello, little chick!", "mei"), Friend("🐔", 420, Pose.Cheer, 1.4f, -100).FacingRight(), Pic("🐣", 760, 90, 460, new PopUp())),
        _ => Lake(new(Place.Hills, Mood.Evening), Calls("Hello, Dad!", "mei"), Together("mei", Pose.Hug, "dad", 640, .9f, -80), Pic("❤️", 420, 330, 170).Comes(.4f)),
    };

    static Node Calls(string line, string who) => new("calls") { With = { new CallsOut { line = line, sound = Spoken(line, who) } } };
}

/// <summary>Each letter that is pressed hops onto its stone in the lake.</summary>
public sealed class BlocksOfTheWord : Component
{
    protected override void OnFrame()
    {
        var part = Node.Above<C2_L03_V4>()!;
        var word = part.word!.Text;
        foreach (var (i, place) in Node.Children.Index())
            foreach (var block in place.Children.Skip(1)) block.Active = i < word.Length && block.Name == word[i..(i + 1)];
    }
}

/// <summary>Hops from letter to letter, as soon as there is one more.</summary>
public sealed class HopsOverLetters : Component
{
    const float Long = .3f;

    int at;
    Vector2 from, to;
    double since;

    protected override void OnFrame()
    {
        var letters = Node.Above<C2_L03_V4>()!.word!.Text.Length;
        if (letters != at)
        {
            (at, from, since) = (letters, Node.Position, World.Time);
            to = C2_L03.OnLetter(letters - 1);
        }
        if (since == 0) return;
        var way = Math.Min(1, (float)(World.Time - since) / Long);
        Node.Position = Vector2.Lerp(from, to, way) + new Vector2(0, 120 * way * (1 - way));
        if (way == 1) since = 0;
    }
}

/// <summary>Says its line when it shows.</summary>
public sealed class CallsOut : Component
{
    public string line = "";
    public Clip? sound;

    protected override void OnShown()
    {
        GameManager.instance.ShowDescText(line);
        World.Play(sound);
    }
}
