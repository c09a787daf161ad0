namespace Kestova.Camps;

/// <summary>K, L, M, N, O: the wind takes Pip's kite, and it lands on the nose of a sleeping cow.</summary>
public sealed class C1_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("K, L, M, N, O", "🪁");

    public override Place[] Places => [Place.Hills, Place.Garden, Place.Farm, Place.Farm, Place.Farm, Place.Farm, Place.Kitchen, Place.Hills];

    public override string[] Hosts => ["pip", "fox"];

    static readonly Word[] words =
    [
        new("kite", "🪁", "K is for kite.", "What begins with K?"),
        new("light", "💡", "L is for light.", "What begins with L?"),
        new("milk", "🥛", "M is for milk.", "What begins with M?"),
        new("nose", "👃", "N is for nose.", "What begins with N?"),
        new("orange", "🍊", "O is for orange.", "What begins with O?"),
    ];

    static string Letter(Word word) => word.Text[..1].ToUpperInvariant();

    static Node Cow(float x, Pose pose, float size = 1.1f) => Friend("🐮", x, pose, size);

    public Node V1() => Story(
        ([("pip", "Look, Fox! My kite can fly!"), ("fox", "Wow! It goes up, up, up!")],
            Page(Place.Hills, Big("🪁", -330, -80, 330).Moves(-120, 290, 1, 3), Friend("pip", -480, Pose.Hold).Does(Pose.Cheer, 2), Friend("fox", 460, Pose.Point))),
        ([("fox", "Whoosh! What a wind!"), ("pip", "My kite! Come back!")],
            Page(Place.Hills, Figure("💨", -1100, 250, 300).Moves(1300, 300, .2f, 3), Figure("🪁", -120, 290, 330).Moves(1300, 420, 1, 3).Turns(-200, 1, 3), Friend("fox", -640).Walks(-330, 2), Friend("pip", -250, Pose.Cheer).Walks(330, 2))),
        ([("pip", "Is it in the tree?"), ("fox", "No. I see oranges! Yum!")],
            Page(Place.Garden, Pic("🌳", 120, 40, 780), Big("🍊", -20, 190, 120), Big("🍊", 140, 270, 120), Big("🍊", 260, 140, 120), Friend("pip", -1150, Pose.Point).Walks(-520), Friend("fox", 1150).Walks(620, .5f).Gets("🍊", 3.4f))),
        ([("fox", "It is dark. Turn on the light!"), ("pip", "I see milk. But no kite!")],
            Page(new Backdrop(Place.Farm, Mood.Night), Big("💡", 0, 310, 260).Comes(1.6f), Big("🥛", 330, -210, 260).Comes(3.2f), Friend("fox", -560, Pose.Point), Friend("pip", 640, Pose.Think))),
        ([("pip", "Shh! There is my kite!"), ("fox", "It's on her nose! Quiet, now!")],
            Page(new Backdrop(Place.Farm, Mood.Evening), Cow(330, Pose.Sleep, 1.3f), Figure("🪁", 800, 420, 270).Moves(250, 45, .4f, 2), Big("💤", 560, 270, 170), Friend("pip", -1150).Walks(-360), Friend("fox", -1400, Pose.Point).Walks(-720))),
        ([("🐮", "Moo! What is on my nose?"), ("pip", "It's my kite! Thank you, Cow!")],
            Page(Place.Farm, Cow(200, Pose.Think, 1.25f).Does(Pose.Cheer, 2.6f), Figure("🪁", 215, 115, 210).Moves(-130, 330, 2.6f, 1), Friend("pip", -420).Does(Pose.Cheer, 2.6f), Friend("fox", 700, Pose.Cheer))))
        .Speaks("🐮", with: "bear");

    // Its words come in the order of the alphabet, and the pictures don't.
    public Node V2() => NameThem([words[2], words[0], words[4], words[1], words[3]]);

    public Node V3()
    {
        var part = new C1_L21_V3();
        Tell(part, ["Look at my kite! It has letters on its tail.", "K, L, M, N, O. Let's write them!", .. words.Select(w => $"This is {Letter(w)}. Write {Letter(w)}.")]);
        part.study = Group("study", 0, 0, World.Width, World.Height, Tail(230, -90), Big("🪁", -170, 260, 420));
        var all = Later(Group("all", 0, 0, 1300, 700, words.Select((w, i) => Group(w.Text, -500 + i * 250, 0, 230, 560, new Springy(), Text(Letter(w), 250, 0, 110, 250, 280, Color.White, weight: 800), Pic(w.Picture, 0, -150, 210)))));
        part.itemsList = [null, all, .. words.Select(w =>
        {
            var picture = Panel("picture", 390, 0, 440, 440, Color.White, Pic(w.Picture, 0, 0, 330));
            var letter = ToWrite(Letter(w), w.Sentence, picture);
            (letter.Get<LetterGuide>()!.Tint, letter.Get<LetterGuide>()!.Ink) = ("#5AA585", Color.White);
            return Later(Group(w.Text, 0, 0, 1300, 720, Group("lines", -250, 0, 760, 720, new Paper(), letter), picture));
        })];
        var canvas = Canvas(Color.White, 14);
        (part.mouseDraw = canvas.Get<MouseDraw>()!).Enabled = false;
        part.board = Later(Panel("board", 195, 85, 1430, 810, "#C08552", Panel("surface", 0, 0, 1370, 750, "#2F7D5C", [.. part.itemsList[1..].Select(i => i!), canvas])));
        part.board.Zoom = .2f;
        return Scene(part, new Backdrop(Place.Farm), Host(), part.study, part.board);
    }

    // The letters hang on the kite's tail like washing.
    static Node Tail(float x, float y) => Group("tail", x, y, 1200, 500, words.Select((w, i) =>
    {
        var flag = Pill(Letter(w), -210 + i * 185, 120 - i * i * 14, 165, 165, Balloons.Colours[i], new Hop(), Text(Letter(w), 120, 0, 0, 165, 165, Color.White, weight: 800));
        flag.Add(new Springy());
        return flag;
    }));

    public Node V4()
    {
        var part = new C1_L21_V4();
        // Whatever the wind brings lands on her nose.
        (Node Thing, string Question, bool IsSo, string Right, string Wrong)[] questions =
        [
            (Pic("🪁", 0, 0, 260), "Is this a kite?", true, "Yes, it is. K is for kite.", "Look again. It can fly!"),
            (Block("M"), "Is this an M?", true, "Yes, it is. M is for milk.", "Look again. M is for milk."),
            (Pic("🍊", 0, 0, 230), "Is this a light?", false, "No, it isn't. It's an orange!", "Look again. It is good to eat."),
            (Block("L"), "Is this an O?", false, "No, it isn't. It's an L. L is for light.", "Look again. An O is round."),
            (Pic("🥛", 0, 0, 240), "Is this milk?", true, "Yes, it is. Thank you, Cow!", "Look again. It is white, and it's from the cow."),
            (Block("N"), "Is this a K?", false, "No, it isn't. It's an N. N is for nose.", "Look again. K is for kite."),
            (Block("O"), "Is this an O?", true, "Yes, it is. O is for orange.", "Look again. It is round!"),
            (Pic("💡", 0, 0, 240), "Is this a nose?", false, "No, it isn't. It's a light!", "Look again. You can turn it on."),
        ];
        part.problems = [.. questions.Select(q => Ask(q.Question))];
        part.cards = [.. questions.Select(q => new Card { _rightdescription = q.Right, _rightaudio = Spoken(q.Right), _wrongdescription = q.Wrong, _wrongaudio = Spoken(q.Wrong) })];
        part.answersList = [.. questions.Select(q => q.IsSo ? 0 : 1)];
        part.itemsList = [.. questions.Select((q, i) => Later(Group($"thing {i}", -125, 85, 280, 280, new PopUp(), q.Thing)))];
        part.itemsList[0].Show();
        part.yesNoBtns = [AnswerButton("Yes, it is.", -640, 60, 400, 150, Color.Green).Calls(part.ClickItem, 0), AnswerButton("No, it isn't.", 640, 60, 400, 150, Color.Orange).Calls(part.ClickItem, 1)];
        return Scene(part, [new Backdrop(Place.Farm, Mood.Evening), Cow(0, Pose.Sleep, 1.4f), Big("💤", 190, 260, 170), .. part.itemsList, .. part.yesNoBtns]);
    }

    static Node Block(string letter) => Panel(letter, 0, 0, 230, 230, Color.Yellow, Text(letter, 180, 0, 0, 230, 230, weight: 800));

    public Node V5() => SearchWithTorch(words, Place.Farm);

    public Node V6() => Dialogue(
        ("🐮", "Moo! Who is there?", "❓"), ("pip", "It's me, Pip. I have a kite.", "🪁"),
        ("🐮", "My nose likes your kite!", "👃"), ("fox", "Do you like oranges, Cow?", "🍊"),
        ("🐮", "Yes, I do! And do you like milk?", "🥛"), ("fox", "Yes, please! I like milk!", "🥛"),
        ("pip", "Good night, Cow! Turn off the light!", "💡"))
        .Speaks("🐮", with: "bear");

    public Node V7() => TapAndSee([.. words.Select(w => w with { Question = $"Find the word {Marked(w.Text)}." })], Then.FallsIn);

    public Node V8()
    {
        var part = new C1_L21_V8();
        Node[] things = [.. words.SelectMany((w, i) => new[] { Kite(w, i).Calls(part.ClickItem), Thing(w, i).Calls(part.ClickItem) })];
        part.problems =
        [
            Ask("Touch the letter M.", "M"), Ask("Touch the orange.", "orange"), Ask("Touch the letter K.", "K"), Ask("Touch the nose.", "nose"), Ask("Touch the letter O.", "O"),
            Ask("Touch the light.", "light"), Ask("Touch the letter N.", "N"), Ask("Touch the kite.", "kite"), Ask("Touch the letter L.", "L"), Ask("Touch the milk.", "milk"),
        ];
        return On(Place.Hills, WithCounter(Scene(part, [.. things, part.wrongSign = WrongSign(180)]), part));
    }

    static Node Thing(Word word, int i) => Group(word.Text, -680 + i * 340, -180, 260, 260, new Shape { Radius = 50, Shadow = 10 }, RightMark(260, 260), Pic(word.Picture, 0, 0, 205));

    // Its letter stands upright on a kite in the wind.
    static Node Kite(Word word, int i)
    {
        var cloth = Pill("cloth", 0, 10, 190, 190, Balloons.Colours[i]);
        (cloth.Get<Shape>()!.Radius, cloth.Get<Shape>()!.Shadow, cloth.Angle) = (24, 8, 45);
        var tail = new Node("tail") { Position = new(0, -125), With = { new Line { Points = [.. Enumerable.Range(0, 12).Select(at => new Vector2(MathF.Sin(at * .9f) * 16, -at * 9))], Thickness = 8, Color = Balloons.Colours[i].Darker(.15f), Touchable = false } } };
        return Group(Letter(word), -680 + i * 310, i % 2 == 0 ? 250 : 180, 280, 280,
            new Shape { Color = Color.Clear }, RightMark(280, 280),
            Group("flying", 0, 0, 280, 280, tail, cloth, Text(Letter(word), 140, 0, 10, 200, 200, Color.White, weight: 800)),
            new Animator { Motions = [new() { Name = "sway", Length = 3 + i * .3f, Loop = true, IsCalm = true, Tracks = [Track.Of("flying", Moves.Turn, (0, -8), (1.5f + i * .15f, 8), (3 + i * .3f, -8))] }] });
    }
}
