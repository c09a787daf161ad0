namespace Kestova.Camps;

/// <summary>Mei's home is full of noise: everybody cooks, sings, dances and sweeps. And Grandpa? He sleeps in his chair.</summary>
public sealed class C2_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sleep well, Grandpa!", "🪑");

    public override Place[] Places => [Place.LivingRoom, Place.Kitchen, Place.LivingRoom, Place.Garden, Place.LivingRoom, Place.Bedroom, Place.Street, Place.LivingRoom];

    public override string[] Hosts => ["mei", "mum", "jun", "grandma"];

    static readonly Word[] words =
    [
        new("chair", "🪑", "It's Grandpa's chair.", "Grandpa wants to sit. What does he need?"),
        new("cook", "👩🏻‍🍳", "I cook in the kitchen.", "We want soup! What do I do?"),
        new("read", "📖", "I read a book.", "I have a new book. What do I do?"),
        new("sing", "🎤", "I sing a song.", "La, la, la! What do I do?"),
        new("dance", "💃🏻", "I dance with my friends.", "The music is good! What do I do?"),
        new("sweep", "🧹", "I sweep the floor.", "The floor isn't clean. What do I do?"),
    ];

    /// <summary>Grandpa in his chair: awake, or further and further away.</summary>
    static Node InHisChair(float x, Pose pose = Pose.Sit, bool asleep = false, float lean = 0, Sprite? holds = null)
    {
        var grandpa = Friend("grandpa", 0, pose, .92f, 25, holds);
        (grandpa.Get<Actor>()!.IsAsleep, grandpa.Angle) = (asleep, lean);
        return Group("chair and grandpa", x, Ground, 0, 0,
            Panel("back", 0, 250, 330, 420, "#8C5BB8"), grandpa,
            Panel("seat", 0, 30, 350, 110, "#A274CF"), Panel("arm", -190, 105, 75, 250, "#8C5BB8"), Panel("arm", 190, 105, 75, 250, "#8C5BB8"));
    }

    /// <summary>Somebody who does something. A broom reaches down to the floor.</summary>
    static Node Busy(string who, float x, Pose pose, float size = 1, float y = Ground, Sprite? holds = null)
    {
        var sweeps = holds is { Name: "🧹" };
        var friend = Friend(who, x, pose, size, y, sweeps ? null : holds);
        if (sweeps) friend.Add(Pic("🧹", friend.Height * -.15f, friend.Height * -.22f, friend.Height * .5f));
        return friend;
    }

    static Node Note(float x, float y, float at) => Big("🎵", x, y, 130).Comes(at).Moves(x + 60, y + 120, at, 4);

    public Node V1() => Story(
        ([("mei", "Good morning! This is my home."), ("mei", "Listen! It's loud!")],
            Page(Place.LivingRoom, Friend("mei", -900, size: 1.1f).Walks(-200).Does(Pose.Ears, 3.2f), Note(420, 60, 2.6f), Note(640, 200, 3), Big("💥", 780, -60, 190).Comes(3.4f))),
        ([("mei", "Mum cooks in the kitchen."), ("mum", "Soup, soup, soup! Boom, boom, boom!")],
            Page(Place.Kitchen, Friend("mum", -160, Pose.Hold, 1.1f, holds: "🍳"), Table(420, Ground, 460, 250), Big("🍲", 420, 30, 260), Friend("mei", -680, Pose.Ears))),
        ([("mei", "Dad sings in the bathroom."), ("dad", "La, la, la! I like songs!")],
            Page(Place.Bathroom, Friend("dad", 100, Pose.Hold, 1.1f, holds: "🎤").Does(Pose.Cheer, 4), Note(380, 140, 2), Note(-260, 200, 2.6f), Friend("mei", -680, Pose.Ears))),
        ([("mei", "Jun sweeps, and the baby dances."), ("jun", "No, no! Don't dance here!")],
            Page(Place.Bedroom, Busy("jun", -240, Pose.Hold, 1.1f, holds: "🧹").Walks(-60, .5f).Walks(-240, 1.5f).Walks(-60, 2.5f), Friend("👶🏻", 420, Pose.Cheer).Moves(420, Ground + 90, .6f, .3f).Moves(420, Ground, .9f, .3f).Moves(420, Ground + 90, 1.4f, .3f).Moves(420, Ground, 1.7f, .3f))),
        ([("mei", "And Grandpa? Where is Grandpa?")],
            Page(Place.Garden, Friend("mei", -900, size: 1.1f).Walks(0).Does(Pose.Think, 2.4f), Big("❓", 330, 260, 200).Comes(2.4f))),
        ([("mei", "Sh! He sleeps in his chair."), ("mei", "Sleep well, Grandpa!")],
            Page(Place.LivingRoom, InHisChair(180, asleep: true, lean: -7), Big("💤", 400, 310, 190), Friend("mei", -440, Pose.Mouth, 1.05f))));

    public Node V2() => Practise(words);

    public Node V3()
    {
        (string Line, string Singer, Place Place, Func<Node> Who)[] song =
        [
            ("Cook, cook, cook! Mum cooks for me.", "mum", Place.Kitchen, () => Friend("mum", -100, Pose.Hold, 1.15f, holds: "🍳")),
            ("Read, read, read! I read to you.", "mei", Place.Bedroom, () => Friend("mei", -100, Pose.Hold, 1.2f, holds: "📖")),
            ("Sing, sing, sing! Dad sings a song.", "dad", Place.Bathroom, () => Friend("dad", -100, Pose.Hold, 1.1f, holds: "🎤")),
            ("Dance, dance, dance! The baby, too!", "mei", Place.LivingRoom, () => Friend("👶🏻", -60, Pose.Cheer, 1.3f)),
            ("Sweep, sweep, sweep! We sweep the floor.", "jun", Place.Kitchen, () => Busy("jun", -100, Pose.Hold, 1.2f, holds: "🧹")),
            ("Sh, sh, sh! Hear Grandpa snore!", "mei", Place.LivingRoom, () => InHisChair(60, asleep: true, lean: -7)),
        ];
        var sheet = new SongSheet(string.Join(',', song.Select(s => s.Singer)), "harvest", [.. song.Select(s => s.Line)], hasEcho: false);
        var part = new C2_L13_V3 { textList = [.. song.Select(s => s.Line)], voices = [.. sheet.Lines.Select(l => l.Voice)], times = [.. sheet.Lines.Select(l => l.At)] };
        part.actionList = [.. song.Select(line => Later(new Node(line.Line.Split(',')[0])
        {
            With = { new Backdrop(line.Place), sheet.Dance, line.Who(), Figure("🎵", 430, 190, 190), Figure("🎶", -600, 150, 210), Figure("🎵", 700, -60, 150) },
        }.Fill()))];
        var scene = Scene(part, [new Backdrop(Place.LivingRoom), Friend("mei", -300, Pose.Cheer), Friend("jun", 300, Pose.Cheer), .. part.actionList]);
        scene.Need<Speaker>().Clip = sheet.Music;
        return scene;
    }

    public Node V4() => TalkAndAsk(
    [
        ("grandma", "Do you like songs, Jun?", "🎵"),
        ("jun", "Yes, I do! I sing, and I dance.", "💃🏻"),
        ("grandma", "I like books. I read to Grandpa.", "📖"),
        ("jun", "Does he listen to you?", "👂"),
        ("grandma", "No! He sleeps in his chair.", "🪑"),
    ],
    [("read", "📖"), ("chair", "🪑"), ("dance", "💃🏻"), ("sweep", "🧹")],
        ("Grandma has a book. What does she do?", "read", "Yes! She reads to Grandpa."),
        ("Jun hears a song. What does he do?", "dance", "Yes! Jun dances."),
        ("Where does Grandpa sleep?", "chair", "Yes! In his chair."));

    /// <summary>Hops, sways or goes to and fro as soon as it may, on and on.</summary>
    static Node Lively(string who, float x, Pose pose, Sprite? holds, Moves how, float by, float length, float size = .7f)
    {
        Track Of(params (float, float)[] keys) => Track.Of(who, how, keys);
        return Group($"lively {who}", x, Ground, 0, 0, Busy(who, 0, pose, size, 0, holds), new Animator
        {
            Motions =
            [
                new() { Name = "still", Length = .1f, Tracks = [Of((0, 0))] },
                new() { Name = "lively", When = "anim", Length = length, Loop = true, Tracks = [Of((0, 0), (length / 4, by), (length / 2, 0), (length * .75f, how == Moves.Y ? by : -by), (length, 0))] },
            ],
        });
    }

    public Node V5()
    {
        Node stove = Group("at the stove", -610, Ground, 0, 0), ball = Group("at the ball", 250, -330, 0, 0);
        var mum = Friend("mum", -390, Pose.Hold, .7f, holds: "🍳");
        mum.Add(new C2_L13_V5_Move { target = stove });
        var dog = Group("dog", -850, -330, 200, 200, new Picture("dog runs 0"), new CharAnim { charSprites = [.. Enumerable.Range(0, 4).Select(i => (Sprite?)$"dog runs {i}")], anim_interval = .11f, Enabled = false },
            new C2_L13_V5_Move { target = ball, time1 = 1.8f, isAnimStop = true, lastSprite = "🐕" });
        var nap = Big("💤", 250, 250, 170);
        var grandpa = Group("grandpa", 0, 0, 0, 0, new C2_L13_V5_Grandfather { endGrandObj = nap },
            Frame(Pose.Hold, false, 0, "📰"), Later(Frame(Pose.Mouth, false, 0)), Later(Frame(Pose.Sit, true, 0)), Later(Frame(Pose.Sit, true, -8)));
        (string Who, string Line, Node Acts)[] items =
        [
            ("mei", "Mum cooks soup. She goes to the pot.", mum),
            ("mei", "Dad sings a song.", Lively("dad", -150, Pose.Hold, "🎤", Moves.Turn, 7, 1)),
            ("mei", "Jun sweeps the floor.", Lively("jun", 480, Pose.Hold, "🧹", Moves.X, 75, 1.6f)),
            ("mei", "The baby dances.", Lively("👶🏻", 790, Pose.Cheer, null, Moves.Y, 70, .9f, .55f)),
            ("mei", "The dog runs to the ball.", dog),
            ("mei", "And Grandpa reads. Oh! Sleep well, Grandpa!", grandpa),
        ];
        var part = new C2_L13_V5 { contents = [.. items.Select(i => i.Line)], clips = [.. items.Select(i => Spoken(i.Line, i.Who))], objs = [.. items.Select(i => i.Acts)] };
        return Scene(part, [new Backdrop(Place.LivingRoom), stove, ball, Table(-800, Ground, 260, 220), Pic("🍲", -800, -40, 190), grandpa, .. part.objs[..4], Later(nap), Pic("⚽", 370, -345, 110), dog]);

        static Node Frame(Pose pose, bool asleep, float lean, Sprite? holds = null)
        {
            var chair = InHisChair(130, pose, asleep, lean, holds);
            chair.Zoom = .7f;
            return chair;
        }
    }

    public Node V6() => FindThem(
    [
        new("book", "📖", "", "Mei wants to read. Find her book."),
        new("chair", "🪑", "", "Grandpa wants to sit. Find his chair."),
        new("pan", "🍳", "", "Mum wants to cook an egg. Find the pan."),
        new("broom", "🧹", "", "Jun wants to sweep the floor. What does he need?"),
        new("shoes", "👠", "", "Grandma wants to dance. Find her red shoes."),
        new("microphone", "🎤", "", "Dad wants to sing. What does he need?"),
    ], Place.Bedroom);

    // Everybody can be seen through a window of the house.
    public Node V7()
    {
        (string Act, string Who, Pose Pose, Sprite? Holds, string Ask, string Line)[] windows =
        [
            ("cook", "mum", Pose.Hold, "🍳", "Mmm! I smell eggs. Who cooks?", "Yes! Mum cooks."),
            ("dance", "👶🏻", Pose.Cheer, null, "One, two, three, and turn! Who dances?", "Yes! The baby dances."),
            ("sing", "dad", Pose.Hold, "🎤", "La, la, la! Who sings?", "Yes! Dad sings."),
            ("read", "grandma", Pose.Hold, "📖", "It's a good book. Who reads?", "Yes! Grandma reads."),
            ("sleep", "grandpa", Pose.Sit, null, "Sh! Who sleeps in his chair?", "Yes! Sleep well, Grandpa!"),
            ("sweep", "mei", Pose.Hold, "🧹", "Swish, swish! Who sweeps?", "Yes! Mei sweeps."),
        ];
        var part = new C2_L13_V7
        {
            cards = [.. windows.Select(w => new Card { _identifier = w.Act, _rightdescription = w.Line, _rightaudio = Spoken(w.Line) })],
            problems = [.. new[] { 2, 0, 5, 3, 1, 4 }.Select(i => Ask(windows[i].Ask, windows[i].Act))],
            cardTransList = [.. windows.Select((w, i) => Group(w.Act, -225 + i % 3 * 430, i < 3 ? 255 : -125, 370, 330,
                new Shape { Color = "#FFF3C4", Bottom = "#FFE08A", Radius = 40, Border = 18, BorderColor = Color.White },
                RightMark(370, 330),
                Group("room", 0, 0, 334, 294, new Mask { Radius = 24 }, Looking(w.Who, w.Pose, w.Holds)),
                WrongSign(200)))],
        };
        return Scene(part, [new Backdrop(Place.Street), Panel("house", 205, 65, 1360, 790, "#E98A6B"), Host(), .. part.cardTransList]);

        static Node Looking(string who, Pose pose, Sprite? holds)
        {
            if (who == "grandpa")
            {
                var chair = InHisChair(0, asleep: true, lean: -7);
                (chair.Position, chair.Zoom) = (new(0, -150), .46f);
                return chair;
            }
            return Busy(who, 0, pose, (holds is { Name: "🧹" } ? .52f : .62f) / Role.Of(who).Size, holds is { Name: "🧹" } ? -150 : -190, holds);
        }
    }

    public Node V8() => ClosingCards([.. words.Select(w => (w.Text, w.Picture))],
        ("Mum is in the kitchen. What does she do?", "cook"),
        ("Grandpa sleeps in his …", "chair"),
        ("Look! I have a book.", "read"),
        ("Dad likes songs. What does he do?", "sing"),
        ("There is sand on the floor!", "sweep"),
        ("The music plays. Come, move your feet!", "dance"),
        ("Sit down, Grandma.", "chair"),
        ("I'm hungry! Who makes dinner?", "cook"),
        ("La, la, la! I have a song for you.", "sing"),
        ("Good night! Mum has a story for you.", "read"));
}
