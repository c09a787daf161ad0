namespace Kestova.Camps;

/// <summary>Zarir calls letters from his tree, and the animals come.</summary>
public sealed class C2_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Animal letters", "🐻");

    public override Place[] Places => [Place.Forest, Place.Classroom, Place.Jungle, Place.Party, Place.Forest, Place.Forest, Place.Forest, Place.Zoo];

    public override string[] Hosts => ["zarir", "pip"];

    static readonly (string Letter, string Name, Sprite Picture)[] animals = [("A", "ant", "🐜"), ("B", "bear", "🐻"), ("E", "elephant", "🐘"), ("G", "goat", "🐐"), ("T", "tiger", "🐯"), ("W", "whale", "🐳")];

    /// <summary>Zarir's branch hangs lower, the more animals sit on it.</summary>
    static Node Branch(int guests, float y, params IEnumerable<Node> on)
    {
        var branch = Group("branch", 0, y, 2100, 60, [new Shape { Color = "#9C6B43", Bottom = "#7A4F2E", Radius = 30, Touchable = false }, Pic("🌿", -640, 40, 110), Pic("🍃", 990, 30, 120), .. on]);
        branch.Angle = -.7f * guests;
        return branch;
    }

    static Node Letter(string letter, float x, float y, float size, float at = 0) =>
        Panel("letter", x, y, size, size, Color.White, new Springy(), Text(letter, size * .78f, 0, 0, size, size, Color.Red, weight: 800)).Comes(at);

    public Node V1()
    {
        var part = new C2_L02_V1();
        Tell(part, ["Hello! I'm Zarir. I call letters from my tree!", .. animals.SkipLast(1).Select(a => $"{a.Letter} is for {a.Name}."), "W is for whale. A whale? On my branch?", "Crack! Boom! Everybody is down!"]);
        Node Sitting(int i) => Figure(animals[i].Picture, -430 + i * 245, 125, i is 0 ? 130 : 215);
        return Scene(part,
        [
            Page(Place.Forest, Branch(0, -90, Friend("zarir", -740, Pose.Wave, .8f, 15))),
            .. animals.Select((a, i) => Page(Place.Forest,
                Branch(i, -90, [Friend("zarir", -740, i == 5 ? Pose.Think : Pose.Point, .8f, 15), .. Enumerable.Range(0, i).Select(Sitting), Sitting(i).Moves(-430 + i * 245, 125, 1.4f, .7f).Sounds("fx:bounce", 2)]),
                Letter(a.Letter, i < 4 ? 560 : -300, 300, 270, .4f))),
            Page(Place.Forest,
            [
                Pic("🌿", -300, 260, 200), Pic("🍃", 200, 320, 150), Friend("zarir", -740, Pose.Sit, .9f).Sounds("fx:drumroll", .1f),
                .. animals.Select((a, i) => Figure(a.Picture, -430 + i * 245, 400, i is 0 ? 150 : 250).Moves(-430 + i * 245, -230, .1f, .5f).Turns(i % 2 == 0 ? 20 : -20, .5f, .3f)),
            ]),
        ]);
    }

    public Node V2() => TapAndSee([.. animals.Select(a => new Word(a.Name, a.Picture, $"It's {(a.Letter is "A" or "E" ? "an" : "a")} {a.Name}!", $"Find the word {Marked(a.Name)}."))], Then.FliesHome);

    // They play hide and seek in the dark.
    public Node V3() => SearchWithTorch(
    [
        new("bear", "🐻", "It's a bear! Hello, Bear!", "b, b … Who is it?"),
        new("goat", "🐐", "It's a goat! Hello, Goat!", "g, g … Who is it?"),
        new("ant", "🐜", "It's an ant! It's so small!", "a, a … Who is it?"),
        new("elephant", "🐘", "It's an elephant! It can't hide!", "e, e … Who is it?"),
        new("tiger", "🐯", "It's a tiger! Roar!", "t, t … Who is it?"),
    ], Place.Jungle);

    public Node V4()
    {
        (int Animal, string Line, Sprite Dance)[] verse = [(0, "A is for ant, hop, hop, hop!", "👣"), (1, "B is for bear, clap, clap, clap!", "👏"), (2, "E is for elephant, stamp!", "🥁"), (4, "T is for tiger, jump, jump!", "⭐")];
        var song = new SongSheet("mei", "parrot", [.. verse.Concat(verse).Select(v => v.Line)], hasEcho: false, isShort: true);
        var part = new C2_L02_V4 { times = [.. song.Lines.Skip(1).Select(l => l.At)], song = song.Music, movingObj = new Node("singer").Fill() };
        part.data = [.. verse.Select((v, i) => new C2_L02_V4_Data
        {
            guideTxt = v.Line,
            movingObj = Group($"line {i + 1}", 0, 0, World.Width, World.Height, [
                song.Dance,
                Letter(animals[v.Animal].Letter, -470, 290, 290),
                Figure(animals[v.Animal].Picture, 20, 30, 540).Sounds(song.Lines[i].Voice, 0),
                .. Enumerable.Range(0, 3).Select(beat => Big(v.Dance, 420 + beat * 160, 350, 140).Comes(2 + beat * .5f))]),
        })];
        return Scene(part, new Backdrop(Place.Party), Friend("mei", -740, Pose.Cheer, .8f), Friend("jun", 740, Pose.Cheer, .8f), part.movingObj,
            Later(new Node("lines") { With = { part.data.Select(d => d.movingObj) } }.Fill()));
    }

    public Node V5()
    {
        static Node Ask(string letter, float pip, params IEnumerable<IPiece?> with) => Page(Place.Forest, [Friend("zarir", -620, Pose.Hold, 1.05f), Letter(letter, -180, 160, 400, .2f), Friend("pip", pip, Pose.Think).Does(Pose.Cheer, 2.6f), .. with]);
        return Story(
            ([("zarir", "What letter is it, Pip?"), ("pip", "It's a G!")], Ask("G", 600)),
            ([("zarir", "G is for goat. Look, here it comes!"), ("pip", "Hello, Goat!")], Ask("G", 740, Big("🐐", 1200, -190, 330).Moves(330, -190, .6f, 1.6f))),
            ([("zarir", "And what letter is it now?"), ("pip", "It's a T! T is for tiger.")], Ask("T", 600)),
            ([("pip", "Oh! It's a tiger!"), ("zarir", "Don't run, Pip! He wants to play.")], Page(Place.Forest, Friend("🐯", 1200).Walks(60).Does(Pose.Wave, 3.4f), Friend("pip", -300, Pose.Eyes), Friend("zarir", -700, Pose.Point))),
            ([("pip", "My turn! What letter is it, Zarir?"), ("zarir", "It's a Z! Z is for Zarir!")], Page(Place.Forest, Friend("pip", 620, Pose.Hold, 1.1f), Letter("Z", 180, 160, 400, .2f), Friend("zarir", -560, Pose.Think, 1.05f).Does(Pose.Cheer, 3))));
    }

    // Who begins with the letter goes home, and the branch gets lighter.
    public Node V6() => new C2_L02_V6().Around([new Backdrop(Place.Forest, Mood.Evening), Branch(0, -95), Friend("zarir", -740, Pose.Point, .85f, -80)],
            [.. animals.Select((a, i) => (a.Name, a.Picture, -400 + i * 248f, a.Name == "ant" ? 5f : 55f, a.Name == "ant" ? 170f : 235f))],
            [.. new[] { 3, 1, 5, 0, 4, 2 }.Select(i => Ask($"My branch is so full! {animals[i].Letter}, go home!", animals[i].Name))]);

    public Node V7()
    {
        var part = new C2_L02_V7
        {
            we_got_it = Spoken("We both have it!", "zarir"), I_got_it = Spoken("I have it!", "zarir"), you_got_it = Spoken("You have it!", "zarir"), you_win = Spoken("You win! Well done!", "zarir"), I_win = Spoken("I win! Play again!", "zarir"),
        };
        part.data = [.. part.o_list.Select(letter => new C2_L02_V7_Data { guideTxt = letter, audio = Spoken($"{letter}!") })];
        static Node Written(float size, Color? colour = null) => Text("", size * .66f, 0, 0, size, size, colour, weight: 800);
        var (letter, small) = (Written(170, Color.Purple), Written(118));
        part.pokerItem = Group("card", 0, 0, 180, 220, new Shape { Color = Color.Clear }, new C2_P_Item { textstr = letter.Get<Label>() },
            new Node("look") { With = { new Shape { Radius = 36, Border = 10, BorderColor = Color.Purple.Lighter(.4f), Shadow = 8 }, letter } }.Fill(),
            new Animator { First = "-", Motions = [new() { Name = "flies", Length = .8f, Tracks = [Track.Of("look", Moves.Scale, (0, 1), (.25f, 1.35f), (.8f, .72f)), Track.Of("look", Moves.Opacity, (0, 1), (.3f, 1), (.8f, .25f))] }] });
        var back = Pic("⬜", 0, 0, 126);
        part.charItem = Group("letter", 0, 0, 126, 126, new C2_Char_Item { o_back = "⬜", c_back = "🟨", background = back.Get<Picture>(), t_txt = small.Get<Label>() }, back, small);
        part.middle_parent = Group("cards", 0, 110, 1000, 0, new Grid { Columns = 5, Cell = new(180, 220), Spacing = new(16, 16), FitHeight = true });
        static Node Board(string name, float x) => Group(name, x, 180, 400, 0, new Grid { Columns = 3, Cell = new(126, 126), Spacing = new(4, 4), FitHeight = true });
        var text = Text("", 110, 0, 150, 860, 150, weight: 800);
        part.result_txt = text.Get<Label>();
        part.result_panel = Later(Cover("result", Color.Ink.Fade(.35f), new PopUp(), Panel("panel", 0, 110, 980, 560, Color.White, text, Pic("🦝", -290, -70, 240), Pic(Role.Of("pip").Head, 290, -70, 240),
            RoundButton("again", "refresh", -80, -150, 140, Color.Orange, part.OnClick_Repeat), RoundButton("go on", "next", 80, -150, 140, Color.Green, part.Onclick_Cancel))));
        return Scene(part, new Backdrop(Place.Forest), Friend("zarir", -745, size: .52f), Friend("pip", 745, size: .6f),
            part.zarir_parent = Board("letters of zarir", -745), part.you_parent = Board("your letters", 745), part.middle_parent, Later(Group("looks", 0, 0, 0, 0, part.pokerItem, part.charItem)), part.result_panel);
    }

    public Node V8() => ClosingCards([.. animals.Select(a => (a.Name, a.Picture))],
        ("B is for …?", "bear"), ("It's very, very small. Who is it?", "ant"), ("G is for …?", "goat"), ("It has a long nose. Who is it?", "elephant"), ("W is for …?", "whale"),
        ("T is for …?", "tiger"), ("It swims in the sea. Who is it?", "whale"), ("A is for …?", "ant"), ("E is for …?", "elephant"), ("Roar! It's a tiger! Where is it?", "tiger"));
}
