/*
 * Holds a lesson on K, L, M, N and O with its cover, places, hosts and scenes V1 to V8. V1, V2,
 * V5, V6 and V7 pass their content to a ready builder, whereas V3, V4 and V8 fill a part object,
 * wire it to nodes and give both to Scene. Where scenes use the static words array they often go
 * by position, so that index 0 means kite and K for places and colours alike. Small static makers
 * such as String, Block, Kite and Thing supply the nodes.
 */
namespace Kestova.Camps;

/// <summary>K, L, M, N, O: the wind takes Pip's kite, and it lands on the nose of a sleeping cow.</summary>
public sealed class C1_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("K, L, M, N, O", "🪁");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Garden,
        Place.Farm,
        Place.Farm,
        Place.Farm,
        Place.Farm,
        Place.Kitchen,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "fox", "fox", "pip"];

    /// <summary>
    /// The order is that of the alphabet, and code depends on it: V2 picks by index, and V3 and V8
    /// work out places and colours from the index. The texts matter as well. V3 tests for "orange",
    /// V5 places things by text and V8 uses the texts as answers, so renaming a word means changing
    /// those too.
    /// </summary>
    static readonly Word[] words =
    [
        new("kite", "🪁", "There is my kite!", "It's up on the roof. K, k!"),
        new("light", "💡", "Click! Now we see.", "It's so dark! L, l, l!"),
        new("milk", "🥛", "Slurp! Thank you, Cow!", "Cow gives it to us. M, m!"),
        new("nose", "cow's nose", "Moo! That's my nose!", "It's wet, and it sniffs. N, n!"),
        new("orange", "🍊", "Fox, don't eat it now!", "It's round. O, o, o!"),
    ];

    /// <summary>
    /// Cuts off the first character, so kite gives K; an empty text would throw. V8 names its kites
    /// with the result, and its questions expect the same capital.
    /// </summary>
    static string Letter(Word word) => word.Text[..1].ToUpperInvariant();

    static Node Cow(float x, Pose pose, float size = 1.1f) => Friend("🐮", x, pose, size);

    /// <summary>
    /// The times on a page are tuned to one another. On the third, Fox climbs from .3 to 1.9, the
    /// orange leaves the tree at 2, he has it at 2.2, and he eats at 2.9, when his way down from
    /// 2.3 for .6 is over. On the fourth, Pip pulls at 1.4, and the dark goes at 1.9 together with
    /// the tap. The dark is listed last so that it covers the barn, and its alpha of 170 out of 255
    /// lets the barn show through.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Look, Fox! My kite can fly!"), ("fox happy", "Wow! It goes up, up, up!")],
            Page(Place.Hills,
                Big("🪁", -330, -80, 330).Moves(-120, 290, 1, 3),
                Friend("pip", -480, Pose.Hold).Does(Pose.Cheer, 2),
                Friend("fox", 460, Pose.PointUp))),
        ([("fox surprised", "Whoosh! What a wind!"), ("pip sad", "My kite! Come back!")],
            Page(Place.Hills,
                Figure("💨", -1100, 250, 300).Moves(1300, 300, .2f, 3),
                Figure("🪁", -120, 290, 330).Moves(1300, 420, 1, 3).Turns(-200, 1, 3),
                Friend("fox", -640, Pose.Run).Walks(60, 1.4f),
                Friend("pip", -250, Pose.Run).Walks(560, 1.2f))),
        ([("pip", "Is it in the tree?"), ("fox yummy", "No. I see oranges! Yum!")],
            Page(Place.Garden,
                Pic("🌳", 120, 40, 780),
                Big("🍊", -20, 190, 120),
                Big("🍊", 140, 270, 120),
                Big("🍊", 260, 140, 120).Leaves(2),
                Friend("pip", -1150, Pose.PointUp).Walks(-520),
                // Up he goes, and comes down with his mouth full.
                Friend("fox", 330, Pose.Climb).Moves(300, -90, .3f, 1.6f).Moves(600, Ground, 2.3f, .6f).Gets("🍊", 2.2f).Does(Pose.Eat, 2.9f))),
        ([("fox scared", "It is dark. Turn on the light!"), ("pip", "I see milk. But no kite!")],
            Page(Place.Farm,
                Flat("barn", 0, 60, 2000, 980, "#A8693F"),
                Group("planks", 0, 60, 0, 0, SideBySide(9, 230).Select(x => Flat("plank", x, 0, 10, 980, "#8E5632", 0))),
                Flat("floor", 0, -420, 2000, 300, "#D9A766", 0),
                Pic("💡", 0, 390, 190),
                Pill("string", 60, 190, 8, 260, Color.White),
                Friend("pip", -50, Pose.PointUp).AtIt().Does(Pose.Pull, 1.4f).Does(Pose.Think, 2.6f),
                Friend("fox", -560).Feels(Feeling.Happy, 2),
                Big("🥛", 430, -220, 260),
                Pic("🪣", 690, -230, 240),
                Flat("dark", 0, 0, 2000, 1200, new(16, 24, 62, 170), 0).Leaves(1.9f).Sounds("fx:tap", 1.9f))),
        ([("pip", "Shh! There is my kite!"), ("fox", "It's on her nose! Quiet, now!")],
            Page(new Backdrop(Place.Farm, Mood.Evening),
                Cow(330, Pose.Sleep, 1.3f),
                Figure("🪁", 800, 420, 270).Moves(150, -30, .4f, 2),
                Big("💤", 560, 270, 170),
                Friend("pip", -1150).Walks(-330).Does(Pose.Whisper, 2.2f),
                Friend("fox", -1400, Pose.Crawl).Walks(-700))),
        ([("🐮", "Moo! What is on my nose?"), ("pip happy", "It's my kite! Thank you, Cow!")],
            Page(Place.Farm,
                Cow(200, Pose.Ears, 1.25f).Feels(Feeling.Surprised).Looks(0, 8).Does(Pose.Cheer, 2.6f).Feels(Feeling.Happy, 2.6f),
                Figure("🪁", 215, 60, 210).Moves(-130, 330, 2.6f, 1),
                Friend("pip", -420, Pose.Clap).Does(Pose.Cheer, 2.6f),
                Friend("fox", 700, Pose.Laugh))))
        .Speaks("🐮", with: "bear");

    // Its words come in the order of the alphabet, and the pictures don't.
    // The pictures hang on a washing line.
    public Node V2()
    {
        // This gives milk, kite, orange, light and nose. The indexes are written out, so a word
        // added to the array would not appear here by itself.
        var scene = NameThem([words[2], words[0], words[4], words[1], words[3]], housed: false);
        // Lowered is set on what Add returns, the string, and not on the scene. The string sags by
        // 35, from 440 at its ends to 405 in the middle.
        scene.Add(String(new(-960, 440), new(0, 405), new(960, 440))).Lowered = true;
        // The number of pegs follows words, and their height is that of the lowest point of the
        // string.
        foreach (var x in SideBySide(words.Length, 362)) scene.Add(Flat("peg", x, 405, 22, 62, "#E0A060", 8));
        return scene;
    }

    public Node V3()
    {
        var part = new C1_L21_V3();
        Tell(part,
        [
            "Look at my kite! It has letters on its tail.",
            "K, L, M, N, O. Let's write them!",
            "K, k, kite! Write the K.",
            "I see an L. Write it!",
            "Look, an M! Write the M.",
            "I see an N. Write the N.",
            "It's round! Write the O.",
        ]);
        part.study = Group("study", 0, 0, World.Width, World.Height, Tail(230, -90), Big("🪁", -170, 260, 420));
        // The columns are 250 apart, from -500 to 500, which is centred for five words. A sixth
        // would stand at 750, outside the group's width of 1300.
        var all = Later(Group("all", 0, 0, 1300, 700,
            words.Select((w, i) => Group(w.Text,
                -500 + i * 250, 0, 230, 560,
                new Springy(),
                Text(Letter(w), 250, 0, 110, 250, 280, Color.White, weight: 800),
                Pic(w.Picture, 0, -150, 210)))));
        part.itemsList = [null, all, .. words.Select(w =>
        {
            var picture = Panel("picture", 390, 0, 440, 440, Color.White, Pic(w.Picture, 0, 0, 330));
            // The picture is given to ToWrite and is also placed in the group below, so both must
            // get this same node. Tint and ink are then set to a pale green and white, to be seen
            // on the dark green board.
            var letter = ToWrite(Letter(w), $"{Letter(w)} is for {w.Text}.", picture);
            (letter.Get<LetterGuide>()!.Tint, letter.Get<LetterGuide>()!.Ink) = ("#5AA585", Color.White);
            // With the last letter the kite has enough of school.
            var kite = w.Text == "orange" ? Pic("🪁", 560, 250, 200) : null;
            // Only the O gets this: when it is done, LetGo is called for with the kite. For other
            // words the kite is null, and Group gets a null in its place. The test is on the
            // word's text, so renaming orange would drop the ending without an error.
            if (kite is not null) letter.Get<LetterGuide>()!.Done.Add(part.LetGo, kite);
            return Later(Group(w.Text, 0, 0, 1300, 720, Group("lines", -250, 0, 760, 720, new Paper(), letter), picture, kite));
        })];
        // The canvas goes last onto the surface, after the letters. Drawing is off at the start,
        // while the lines before the writing are told.
        var canvas = Canvas(Color.White, 14);
        (part.mouseDraw = canvas.Get<MouseDraw>()!).Enabled = false;
        // Starts at index 1 to pass over the null. The ! only quiets the compiler, so a null
        // further on would still reach the panel.
        part.board = Later(Panel("board", 195, 85, 1430, 810, "#C08552",
            Panel("surface", 0, 0, 1370, 750, "#2F7D5C", [.. part.itemsList[1..].Select(i => i!), canvas])));
        // The board begins at a fifth of its size. This has to come after the assignment above,
        // which creates it.
        part.board.Zoom = .2f;
        return Scene(part, new Backdrop(Place.Farm), Host(), part.study, part.board);
    }

    // The letters hang on the kite's tail like washing.
    static Node Tail(float x, float y) => Group("tail", x, y, 1200, 500, words.Select((w, i) =>
    {
        // The flags move right by 185 and drop by 14 times i squared: y is 120, 106, 64, -6 and
        // -104. So the tail starts almost level and falls more steeply towards the O.
        var flag = Pill(
            Letter(w),
            -210 + i * 185, 120 - i * i * 14, 165, 165,
            Balloons.Colours[i],
            new Hop(),
            Text(Letter(w), 120, 0, 0, 165, 165, Color.White, weight: 800));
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
            (Block("L"), "Is this an O?", false, "No, it isn't! It's an L.", "Look again. An O is round."),
            (Pic("🥛", 0, 0, 240), "Is this milk?", true, "Yes, it is. Thank you, Cow!", "Look again. It is white, and it's from the cow."),
            (Block("N"), "Is this a K?", false, "No, it isn't! It's an N.", "Look again. K is for kite."),
            (Block("O"), "Is this an O?", true, "Yes, it is. O is for orange.", "Look again. It is round!"),
            (Pic("💡", 0, 0, 240), "Is this a nose?", false, "No, it isn't. It's a light!", "Look again. You can turn it on."),
        ];
        // The problems, cards, answers and things are made from questions in the same order, so
        // index 3 is the L in all four. Add a question to the table and not to one of the lists.
        part.problems = [.. questions.Select(q => Ask(q.Question))];
        // The text and the sound are made from one string, so what is read and what is heard
        // agree.
        part.cards = [.. questions.Select(q => new Card
        {
            _rightdescription = q.Right,
            _rightaudio = Spoken(q.Right),
            _wrongdescription = q.Wrong,
            _wrongaudio = Spoken(q.Wrong),
        })];
        // Yes is 0 and no is 1, the numbers that the two buttons pass to ClickItem. For this table
        // the list is 0, 0, 1, 1, 0, 1, 0, 1.
        part.answersList = [.. questions.Select(q => q.IsSo ? 0 : 1)];
        part.itemsList = [.. questions.Select((q, i) => Later(Group($"thing {i}", -125, 85, 280, 280, new PopUp(), q.Thing)))];
        // The things are made with Later, so the one for the first question is shown here by hand.
        part.itemsList[0].Show();
        part.yesNoBtns =
        [
            AnswerButton("Yes, it is.", -640, 60, 400, 150, Color.Green).Calls(part.ClickItem, 0),
            AnswerButton("No, it isn't.", 640, 60, 400, 150, Color.Orange).Calls(part.ClickItem, 1),
        ];
        return Scene(part,
        [
            new Backdrop(Place.Farm, Mood.Evening),
            Cow(0, Pose.Sleep, 1.4f),
            Big("💤", 190, 260, 170),
            .. part.itemsList,
            .. part.yesNoBtns,
        ]);
    }

    /// <summary>
    /// Centred on 0, 0 like the pictures in V4's table, because it is set into a group that has its
    /// own place. At 230 it fits within that group's 280.
    /// </summary>
    static Node Block(string letter) => Panel(letter, 0, 0, 230, 230, Color.Yellow, Text(letter, 180, 0, 0, 230, 230, weight: 800));

    /// <summary>
    /// Places are given by the text of a word, then x, y and size, so the order here is free but
    /// the names must match words.
    /// </summary>
    public Node V5() => SearchWithTorch(words, Place.Farm).Placed(
        ("kite", 700, 250, 330),
        ("light", -660, -190, 290),
        ("milk", -330, -190, 330),
        ("nose", 90, -130, 400),
        ("orange", 500, -220, 260));

    /// <summary>
    /// A turn holds the speaker with a mood, the line, and cues for the others. The cues are plain
    /// strings, so the compiler can't catch a slip in them. They have to agree from turn to turn:
    /// the kite comes at size .9, shrinks to .55 for the cow's nose, returns to .9 and goes in the
    /// last turn.
    /// </summary>
    public Node V6() => Dialogue(
        ("🐮 surprised wakeup", "Moo! Who is there?"),
        ("pip happy pointup", "It's me, Pip! I have a kite.", "🪁 at 170 330 size .9"),
        ("🐮 surprised", "And I have it on my nose!", "🪁 at -500 -5 size .55, pip surprised, fox laughs"),
        ("fox shy", "Do you like oranges, Cow?", "🍊 at -230 -300 size .5"),
        ("🐮 yummy eats 🍊", "Yes, I do! Do you like milk?", "🍊 goes, 🪁 at 170 330 size .9"),
        ("fox yummy drinks 🥛", "Yes, please!", "🐮 happy claps"),
        ("pip whispers", "Good night, Cow! Turn off the light!", "🐮 asleep lies, 🪁 goes, 💡 at 0 330 size .6, fox pointup"))
        .In(Mood.Evening)
        .Speaks("🐮", with: "bear");

    /// <summary>
    /// The with expression makes copies, so the shared words keep their own Question and the other
    /// scenes are not affected.
    /// </summary>
    public Node V7() => TapAndSee([.. words.Select(w => w with { Question = $"Find the word {Marked(w.Text)}." })], Then.FallsIn);

    public Node V8()
    {
        var part = new C1_L21_V8();
        // A word gives two targets, a kite named with its capital and a thing named with its text.
        // That makes ten different names, and the ten questions below ask for each of them once.
        // The array keeps the wired nodes and the placed ones the same.
        Node[] things = [.. words.SelectMany((w, i) => new[] { Kite(w, i).Calls(part.ClickItem), Thing(w, i).Calls(part.ClickItem) })];
        part.problems =
        [
            Ask("I see an M. Do you?", "M"),
            Ask("It's round, and it grows on trees.", "orange"),
            Ask("k, k, kite! Where is the K?", "K"),
            Ask("Achoo! Where did my kite land?", "nose"),
            Ask("What letter is round?", "O"),
            Ask("It's dark! Turn it on!", "light"),
            Ask("I see an N. Touch it!", "N"),
            Ask("It has a tail, and it flies.", "kite"),
            Ask("l, l, light! What letter is it?", "L"),
            Ask("It's white. Thank you, Cow!", "milk"),
        ];
        // In the end it lifts her up, and Fox holds on to her feet.
        var flight = Group("flight", 0, -420, 0, 0,
        [
            Friend("fox", 0, Pose.Cheer, .58f, -295).Feels(Feeling.Surprised),
            Friend("pip", 0, Pose.Cheer, .8f, 15).Feels(Feeling.Happy),
            String(new(75, 265), new(150, 330), new(190, 400)),
            Pic("🪁", 200, 410, 250),
            .. Enumerable.Range(0, 10).Select(i => Pic("🎀", 300 + MathF.Sin(i * .8f) * 30, 290 - i * 48, 76)),
        ]);
        // The group rises from y -420 to 0 and then sways between x 0 and 60. Its moves join up:
        // .3 + 1.8 = 2.1, then 3, then 3.9.
        flight.Moves(0, 0, .3f, 1.8f).Moves(60, -40, 2.1f, .9f).Moves(0, 10, 3, .9f).Moves(60, -20, 3.9f, .9f);
        // The wrong sign is assigned inside the list, so the part holds the very node that stands
        // in the scene.
        var scene = On(Place.Hills, WithCounter(Scene(part, [.. things, part.wrongSign = WrongSign(180), OwnKite()]), part,
            Page(Place.Hills,
                new Confetti(),
                Cow(-600, Pose.Stand, 1).Does(Pose.Wave, 1.4f).Feels(Feeling.Surprised),
                Friend("mouse", 640, Pose.Clap, 1.1f),
                flight)));
        return scene.Ends("pip", "Wow! We can fly! Hold on, Fox!");
    }

    /// <summary>
    /// Draws a line through the points in the order given, for the washing line in V2 and the kite
    /// strings in V8. It is not touchable, so it takes no touch from what it crosses.
    /// </summary>
    static Node String(params Vector2[] points) => new("string")
    {
        With = { new Line { Points = [.. points], Thickness = 5, Color = Color.White, Touchable = false } },
    };

    // Each right answer ties a bow to its tail.
    static Node OwnKite() => Group("own kite", 0, 0, 0, 0,
    [
        Friend("pip", -810, Pose.Hold, .8f),
        String(new(-770, -170), new(-745, 60), new(-690, 250)),
        Pic("🪁", -700, 300, 240),
        .. Enumerable.Range(0, 10).Select(i => Group("bow", -600 + MathF.Sin(i * .8f) * 26, 175 - i * 45, 70, 70,
            new WithAnswer { Answer = i + 1 },
            Pic("🎀", 0, 0, 70))),
    ]);

    // It lies on a towel in the grass.
    static Node Thing(Word word, int i) => Group(word.Text, -350 + i * 285, -200, 250, 260,
        new Shape { Color = Balloons.Colours[i].Lighter(.6f), Bottom = Balloons.Colours[i].Lighter(.35f), Radius = 24, Shadow = 8 },
        RightMark(250, 260),
        Pic(word.Picture, 0, 0, 205));

    // Its letter stands upright on a kite in the wind.
    static Node Kite(Word word, int i)
    {
        // A pill is made square by giving it a small radius and then stands on its corner at 45
        // degrees. The letter is put next to the cloth in the group, not inside it, and so does
        // not turn with it.
        var cloth = Pill("cloth", 0, 10, 190, 190, Balloons.Colours[i]);
        (cloth.Get<Shape>()!.Radius, cloth.Get<Shape>()!.Shadow, cloth.Angle) = (24, 8, 45);
        // The tail starts 125 below the middle and has 12 points, 9 apart, down to y -99 of its
        // own. The sine swings it by at most 16 to either side.
        var tail = new Node("tail")
        {
            Position = new(0, -125),
            With = { new Line
            {
                Points = [.. Enumerable.Range(0, 12).Select(at => new Vector2(MathF.Sin(at * .9f) * 16, -at * 9))],
                Thickness = 8,
                Color = Balloons.Colours[i].Darker(.15f),
                Touchable = false,
            } },
        };
        // The x is the same as in Thing, from -350 in steps of 285, so a kite flies above the
        // thing of its word. Only the inner group sways; the clear shape and the right mark around
        // it keep still.
        return Group(Letter(word), -350 + i * 285, i % 2 == 0 ? 215 : 150, 270, 270,
            new Shape { Color = Color.Clear }, RightMark(280, 280),
            Group("flying", 0, 0, 280, 280, tail, cloth, Text(Letter(word), 140, 0, 10, 200, 200, Color.White, weight: 800)),
            new Animator { Motions = [new()
            {
                // The first and last angles are both -8, so the loop closes without a jump,
                // provided that the last time equals Length and the middle one is half of it. For
                // i 4 these are 4.2 and 2.1. Lengths differ by .3 from kite to kite, which keeps
                // them from swinging in step. The track finds its group by the name flying, so the
                // two must match.
                Name = "sway",
                Length = 3 + i * .3f,
                Loop = true,
                IsCalm = true,
                Tracks = [Track.Of("flying", Moves.Turn, (0, -8), (1.5f + i * .15f, 8), (3 + i * .3f, -8))],
            }] });
    }
}
