/*
 * Defines a lesson about describing people: its cover, places, hosts, words and tale, the drawings
 * it needs, and scenes from a told story to questions and dragging games. Paint registers the
 * shared pictures before a scene asks for them. People maps a name to a factory for a figure;
 * Stands builds and places that figure, and Of names the same one as a picture. In the games,
 * questions, answers, cards and slots are separate lists tied together by equal strings and equal
 * order, so they have to change together.
 */
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

/// <summary>Fox waits for his cousin Ruby. She's the one with the umbrella; but then it rains, and everybody has one.</summary>
public sealed partial class C9_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The girl with the kite", "🪁");

    /// <summary>
    /// Nine places, matched by position with Hosts and with the V methods: index 7 is the theatre
    /// and jun, and V8 asks in the theatre with jun. Insert or remove an entry in both lists, or
    /// the pairs shift.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Station,
        Place.Park,
        Place.Market,
        Place.Playground,
        Place.Station,
        Place.Restaurant,
        Place.Beach,
        Place.Theatre,
        Place.Station,
    ];

    public override string[] Hosts => ["fox", "mei", "mei", "pip", "👨🏻‍✈️", "mum", "mouse", "jun", "bear"];

    const string Sunglasses = "🕶️", Headphones = "🎧", Wheelchair = "🦽", Pushchair = "pushchair";

    public override Word[] Words =>
    [
        new("crowd", Crowd),
        new("sunglasses", Sunglasses),
        new("headphones", Headphones),
        new("wheelchair", Wheelchair),
        new("pushchair", Pushchair),
    ];

    public override Phrase[] Phrases => [("Who is that?", "❓"), ("She's the girl with the kite.", "doing/mei/Hold/🪁")];

    public override Phrase[] Tale =>
    [
        "Fox meets his cousin at the station.",
        "\"She's the one with the umbrella!\"",
        "Then it starts to rain, and two hundred umbrellas open.",
    ];

    /// <summary>
    /// Paint registers pictures under these names, and the scenes ask for them by the same text.
    /// Walker is only a beginning: its pictures are called by it plus a space and a number from 0
    /// to 5. Waiter is different, an emoji that serves as both figure and speaker.
    /// </summary>
    const string RedCap = "red cap", RedUmbrella = "red umbrella", Crowd = "crowd of people", Walker = "somebody under an umbrella", Worn = "worn headphones", Waiter = "🤵🏼";

    /// <summary>
    /// A module initializer runs once, before other code of the module uses this class, so the
    /// names are there when a scene needs them. It has to be static, without parameters or result,
    /// and not private. In the loop i and who are new in each round, so a drawing function that
    /// runs later still finds its own walker.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Coats.Dye(RedCap, "🧢", new(2.6f, .5f, .45f), .04f);
        // From the front, and the face stays free.
        Sprite.Paint(Worn, () =>
        [
            Scenic.Stroke("M -168 10 A 168 190 0 0 1 168 10", 24, "#C6CCDA"),
            .. new[] { -172f, 172 }.Select(x => Pill("cup", x, -10, 76, 138, "#8B94AC", Pill("cushion", x > 0 ? -22 : 22, 0, 36, 120, "#E3E7F0"))),
        ]);
        Coats.Dye(RedUmbrella, "☂️", new(2.8f, .6f, .5f), .06f);
        // Shoulder to shoulder, with their feet on the ground; of those behind one sees the eyes and the hair.
        Sprite.Paint(Crowd, () => crowd.Select((who, i) => Friend(who, i < 5 ? -212 + i * 106 : -168 + (i - 5) * 112, Pose.Stand, i < 5 ? .56f : .5f, i < 5 ? -205 : -280)));
        // Of whoever walks in the rain one sees a coat, legs and an umbrella.
        foreach (var (i, who) in walkers.Index())
            Sprite.Paint($"{Walker} {i}", () => [Friend(who, 0, Pose.Walk, .95f, -300), Pic(i % 3 == 0 ? RedUmbrella : i % 3 == 1 ? "☂️" : Dyed("☂️", "#3CA66B"), 0, i % 3 == 2 ? 15 : 78, 710)]);
        // Serves the names made by Of: "person girl" looks up girl in People. An unknown name
        // gives null here, where Stands would throw. Feet at -300 in a square of 640 leave 20
        // below them.
        Sprite.Paint("person", 512,
            about => People.TryGetValue(about, out var build) ? Group("", 0, 0, 640, 640, Scaled(build(), .94f, -300)) : null);
    }

    /// <summary>
    /// The position is part of the picture's name and also picks the umbrella: 0 and 3 get the red
    /// one, 1 and 4 the plain one, 2 and 5 the green one. Umbrellas in V1 counts with % 6, so a
    /// change in length has to be made there too.
    /// </summary>
    static readonly string[] walkers = ["👨🏽", "👩🏼", "👦🏿", "👩🏾", "👨🏻‍🦱", "👧🏻"];

    /// <summary>
    /// Paint makes two rows by position. The first five stand at y -205, from x -212 to 212 in
    /// steps of 106; the other four are lower, at -280, and fill the gaps from -168 to 168 in steps
    /// of 112. A tenth name would land at 280, outside both rows.
    /// </summary>
    static readonly string[] crowd = ["👩🏼", "👨🏽", "👩🏻", "👨🏿", "👩🏾", "👦🏻", "👧🏾", "👦🏿", "👧🏼"];

    /// <summary>
    /// Changes the node it gets and hands back the same one. An earlier Position is overwritten,
    /// not added to: V5 puts the kite girl at y 0 first and then at -340, and -340 is what counts.
    /// Here y comes before x, unlike in Stands.
    /// </summary>
    static Node Scaled(Node who, float size, float y, float x = 0)
    {
        who.Position = new(x, y);
        who.Zoom = size;
        return who;
    }

    /// <summary>Somebody as everybody knows them: by what they have. Their feet stand at 0.</summary>
    static readonly Dictionary<string, Func<Node>> People = new()
    {
        ["balloon boy"] = () => With(Friend("👦🏼", -40, Pose.PointUp, y: 0), Pic("🎈", 110, 565, 220)),
        ["boy"] = () => With(Friend("👦🏼", 0, Pose.Cry, y: 0)),
        ["sunglasses girl"] = () => With(Friend("👧🏽", 0, Pose.Stand, y: 0).OnFace(Pic(Sunglasses, 0, 0, 0), 0, .68f)),
        ["girl"] = () => With(Friend("👧🏽", 0, Pose.Eyes, y: 0)),
        ["newspaper man"] = () => With(Friend("👨🏿", 0, Pose.Stand, y: 0).Meant(), Pic("📰", 0, 400, 400)),
        ["man"] = () => With(Friend("👨🏿", 0, Pose.Think, y: 0)),
        ["pushchair woman"] = () => With(Friend("👩🏼", -120, Pose.Stand, .94f, 0), Pic("👶🏻", 130, 230, 130), Pic(Pushchair, 150, 150, 330)),
        ["pushed woman"] = () => With(Pic(Pushchair, -60, 250, 560), Friend("👩🏼", -110, Pose.Sit, .7f, 190).Meant(), Friend("👶🏻", 290, Pose.Push, .62f, 0).AtIt()),
        ["woman"] = () => With(Friend("👩🏼", 0, Pose.Hold, .94f, 0, "👶🏻")),
        ["skateboard boy"] = () => With(Pic(Lies("🛹"), 0, 165, 350), Friend("👦🏿", 0, Pose.Cheer, .9f, 62)),
        ["wheel boy"] = () => With(Friend("👦🏿", 0, Pose.Kick, .9f, 0)),
        ["ice cream girl"] = () => With(Friend("👧🏼", -40, Pose.PointUp, y: 0).OnFace(Blob("#FF8FB8"), .2f, .2f), Pic(Dyed("🍦", "#FF8FB8"), 150, 470, 230)),
        ["other girl"] = () => With(Friend("👧🏼", 0, Pose.Mouth, y: 0)),
        ["wheelchair man"] = () => With(Rolling("👨🏽").Sized(.85f), Pic("🎒", 190, 330, 190), Pic("🛍️", -110, 190, 170)),
        ["wheelchair woman"] = () => With(Rolling("👩🏾")),
        ["dog woman"] = () => With(Friend("👩🏾", -120, Pose.Stand, .94f, 0), Wide(Pic("🐕", 150, 130, 260), 1.45f)),
        ["headphones boy"] = () => With(Friend("👦🏾", 0, Pose.Dance, y: 0).Behind(Pic(Worn, 0, 0, 0), 0, 1.7f)),
        ["headphones man"] = () => With(Friend("👨🏽", 0, Pose.Dance, .94f, 0).Behind(Pic(Worn, 0, 0, 0), 0, 1.7f)),
        ["boots girl"] = () => With(Friend("👧🏿", 0, Pose.Wave, y: 0).Dressed(trousers: "#FFC93C", shoes: "#FFC93C"),
            AsOne(new[] { -62f, 44 }.Select(x => AsOne(Box(x, 56, 72, 80, 14, "#FFD95C", "#F2B322"), Box(x - 20, 24, 114, 54, 26, "#FFD95C", "#F2B322"), Box(x, 92, 80, 18, 9, "#F2B322", "#D9971A"))))),
        ["beard man"] = () => Bearded(Pose.Stand),
        ["flowers woman"] = () => With(Friend("👩🏻", 0, Pose.Hold, .94f, 0, "💐"), Pic("🐝", 210, 430, 100)),
        ["cap boy"] = () => With(Friend("👦🏽", 0, Pose.Wave, y: 0, wears: RedCap)),
        ["kite girl"] = () => With(Friend("👧🏾", -50, Pose.PointUp, y: 0).Feels(Feeling.Happy), Pic("🪁", 180, 490, 240)),
        ["guitar up"] = () => With(Friend("👧🏻", -60, Pose.PointUp, y: 0).Feels(Feeling.Happy), Pic("🎸", 190, 440, 330)),
        ["guitar girl"] = () => With(Friend("👧🏻", 0, Pose.PlayTheGuitar, y: 0)),
    };

    /// <summary>
    /// People uses him standing and V4 hushing, with the nest in place for both poses. The 1.15 is
    /// built in, so V4's 1.75 comes on top of it.
    /// </summary>
    static Node Bearded(Pose pose) => With(Friend("🧔🏻‍♂️", 0, pose, 1.15f, 0).OnFace(Pic("🪺", 0, 0, 0), .5f, .5f));

    static Node Rolling(string who) => AsOne(Pic(Wheelchair, 20, 230, 480).Floating(), Friend(who, -20, Pose.Sit, .72f, 140).Floating().Meant());

    /// <summary>
    /// Scaled overwrites the Position and Zoom of the node it gets, so a figure's own offsets must
    /// live one level further in. This wrapper at 0 gives them that level; without it the -40 of
    /// the balloon boy would be lost, and the balloon wouldn't move with him.
    /// </summary>
    static Node With(params IEnumerable<Node> pieces) => Group("person", 0, 0, 0, 0, pieces);

    static Node Wide(Node thing, float by)
    {
        thing.Scale = new(by, 1);
        return thing;
    }

    static Node Blob(Color color) => Group("blob", 0, 0, 0, 0, new Shape { Color = color, Oval = true });

    static Node Ruby(float x, Pose pose, float size = 1, float y = Ground, Sprite? holds = null) => Friend("🦊", x, pose, size, y, holds).Dressed("#FF8FB8", "#7B5BB8", shoes: "#FFC93C");

    static Sprite Of(string person) => $"person {person}";

    /// <summary>
    /// Calls the factory each time, so two calls for one person give two independent figures. An
    /// unknown name throws KeyNotFoundException. Since feet are at 0 in People, y is the height of
    /// the ground under the person.
    /// </summary>
    static Node Stands(string person, float x, float size = 1, float y = Ground) => Scaled(People[person](), size, y, x);

    public Node V1()
    {
        (string Who, string Told)[] breaths =
        [
            ("fox happy", "My cousin Ruby is coming today!"),
            ("pip", "What does she look like? | I want to see her first!"),
            ("fox proud", "She's orange, like me. | She has pointed ears, like me. | She's clever, like … well. | She's the one with the umbrella!"),
            ("pip", "So many people! | I can see a man with headphones. | I can see a woman with a pushchair. | But I can't see an umbrella."),
            ("fox", "There! A red umbrella! | It's coming towards us. | Hello, Ruby! | Oh! Excuse me, sir. | You aren't my cousin."),
            ("pip", "One drop. | Two drops. | Oh no, Fox. Look!"),
            ("fox sad", "Everybody has an umbrella now! | Ruby? Ruby! | I can only see umbrellas with legs. | How can I find her?"),
            ("rabbit laughs", "Fox! Up here! | I gave my umbrella to an old lady. | Now I'm the girl without an umbrella. | I'm the only one!"),
            ("pip laughs", "And the one with the wet ears!"),
        ];
        // contentList has an entry for each line between the bars, audioilist only one per breath.
        // The indexes 2, 3, 6 and 7 read below therefore count breaths; insert one before them and
        // the numbers must follow. Those four sounds must not be null, because their Length is
        // read at once.
        var part = new C9_L12_V1
        {
            contentList = [.. breaths.SelectMany(b => Lines(b.Told))],
            audioilist = [.. breaths.Select(b => InOneBreath(b.Told, b.Who))],
        };
        var rain = new Backdrop(Place.Station, Mood.Rain);
        // While Fox says what she's like, Pip whom she can see, Fox what he sees, and Ruby where her umbrella is.
        var (proud, looks, lost, found) = (part.audioilist[2]!.Length, part.audioilist[3]!.Length, part.audioilist[6]!.Length, part.audioilist[7]!.Length);
        // Cutaways are timed as shares of a recording's length, so they follow when it gets
        // longer: with lost = 10, the three large umbrellas show from 5.3 to 7.8. On the second
        // page 4.9 is added to such shares, and with proud = 10 the fall shows from 9.7 to 12.3.
        // That 4.9 is fixed and follows no recording.
        return Scene(part,
            Page(Place.Station, Friend("fox", 0, Pose.Hold, 1.3f, holds: "💐"), Pic("🚂", 1400, -150, 520).Moves(700, -150, .4f, 2)),
            Page(Place.Station, Friend("pip", -420, Pose.Think, 1.2f), Friend("fox", 260, Pose.Ears, 1.2f),
                // Near enough for his ears, and he thinks of her umbrella.
                AsOne(Landscape(Place.Station, 1.8f, 0, 60), Thinks(RedUmbrella, 640, 230, 620).Comes(proud * .74f), Friend("fox", -60, Pose.Ears, 2, -760).Feels(Feeling.Proud).Meant()).Appears(4.9f),
                // Clever, like …
                AsOne(Landscape(Place.Station, 1.3f, 0, 60), Friend("fox", 60, Pose.Fall, 1.3f, -410), Friend("pip", -600, Pose.Laugh, 1.2f, -420), Pic("💐", 620, -280, 260)).Appears(4.9f + proud * .48f).Leaves(4.9f + proud * .74f)),
            Page(Place.Station,
                Flat("post", -560, -30, 34, 640, Color.Ink, 10),
                Pill("lamp", -560, 330, 130, 130, "#FFE27A"),
                Stands("newspaper man", -250, .85f),
                Stands("headphones man", 60, .85f),
                Stands("pushchair woman", 420, .85f),
                Stands("flowers woman", 850, .85f),
                Friend("pip", -560, Pose.UseATelescope, .7f, 60),
                Seen("headphones man").Appears(looks * .23f).Leaves(looks * .43f), Seen("pushchair woman").Appears(looks * .43f).Leaves(looks * .74f)),
            Page(Place.Station,
                Friend("fox", -800, Pose.Run, 1.15f).Walks(-300).Does(Pose.Wave, 2.6f).Does(Pose.Bow, 5),
                Group("rooster", 900, -120, 560, 700,
                    Pic("🐓", 0, -80, 480),
                    Pic("💼", 190, -170, 200),
                    Pic(RedUmbrella, 130, 170, 560)).Moves(320, -120, .4f, 2.4f)),
            Page(rain,
            [
                Umbrellas().Comes(2.2f),
                Friend("pip", -560, Pose.PointUp, 1.2f),
                Pic("💧", -160, 500, 110).Moves(-160, -280, .2f, 1),
                Pic("💧", 60, 500, 110).Moves(60, -280, 1.2f, 1),
            ]),
            Page(Place.Station, Mood.Rain,
            [
                Umbrellas(),
                Friend("fox", -520, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Sad),
                Pic("💐", -300, -280, 190),
                AsOne(Landscape(new(Place.Station, Mood.Rain), 1.6f, 0, 60), Pic($"{Walker} 0", -620, -40, 960), Pic($"{Walker} 1", 0, -40, 960), Pic($"{Walker} 2", 620, -40, 960)).Appears(lost * .53f).Leaves(lost * .78f),
            ]),
            Page(Place.Station, Mood.Rain,
                Pic("bench", 300, -210, 640),
                Ruby(300, Pose.Wave, .98f, -130),
                Pic("💧", 540, 330, 100).Moves(560, -100, .4f, .9f),
                Friend("fox", -260, Pose.Cheer, 1.1f),
                Friend("pip", -620, Pose.Laugh, 1.05f),
                AsOne(Landscape(new(Place.Street, Mood.Rain), 1.3f, 0, 60), Friend("grandma", -280, Pose.PointUp, 1.05f, -420), Pic(RedUmbrella, -95, 320, 400), Ruby(400, Pose.Wave, 1.2f, -420)).Appears(found * .32f).Leaves(found * .5f),
                AsOne(Landscape(new(Place.Station, Mood.Rain), 1.3f, 0, 60), Umbrellas(), Ruby(0, Pose.Cheer, 1.7f, -600).Meant(), Pic("💧", -330, 300, 130), Pic("💧", 360, 200, 130)).Appears(found * .8f))).Speaks("🦊", with: "rabbit");

        // Through Pip's telescope.
        static Node Seen(string who) => AsOne(Landscape(Place.Station, 1.8f, 0, 60), Stands(who, 0, 1.35f, -400),
            Group("tube", 0, 0, 2300, 2300, new Shape { Color = Color.Clear, Oval = true, Border = 640, BorderColor = "#1B2238" }));

        // Three rows of eight, each row larger and lower than the one behind it. The middle row is
        // pushed 110 to the right, so it doesn't stand exactly in front of the last.
        static Node Umbrellas() => AsOne(Enumerable.Range(0, 24).Select(i =>
        {
            // From the back to the front.
            var (row, size) = (i / 8, 360f + i / 8 * 90);
            // For i = 9 this gives row 1, size 450, x = -900 + 250 + 110 = -540, y = -40 and
            // walker 45 % 6 = 3. As 5 and 6 share no factor, any six walkers in a row are
            // different.
            return Pic($"{Walker} {i * 5 % 6}", -900 + i % 8 * 250 + row % 2 * 110, 60 - row * 100, size);
        }));
    }

    /// <summary>
    /// The local crowd hides the field of that name here. The words cap, kite, headphones,
    /// wheelchair and guitar link asked, things and near; their order may differ, but not their
    /// spelling.
    /// </summary>
    public Node V2()
    {
        (string Who, string Asks, string Tells, float X, float Y)[] crowd =
        [
            ("cap boy", "What a crowd! Who is the boy in the red cap?", "That's Ben. He's a goalkeeper.", -700, -200),
            ("kite girl", "And who is that?", "She's the girl with the kite.", -350, -120),
            ("headphones man", "That man is dancing without music!", "He has music. Look at his headphones!", 0, -200),
            ("wheelchair woman", "Who's so fast over there?", "The woman in the wheelchair. She's our champion!", 360, -200),
            ("guitar girl", "And the girl with the guitar?", "She's looking for her sixth string.", 710, -200),
        ];
        (string Line, string Answer)[] asked =
        [
            ("What's the goalkeeper wearing?", "cap"),
            ("What's pulling the girl into the sky?", "kite"),
            ("What tells the man when to dance?", "headphones"),
            ("What does the champion race in?", "wheelchair"),
            ("What has only five strings today?", "guitar"),
        ];
        (string Name, Sprite Picture)[] things = [("guitar", "🎸"), ("cap", RedCap), ("wheelchair", PictureOf("wheelchair")), ("kite", "🪁"), ("headphones", PictureOf("headphones"))];
        // First the whole crowd, then three of them at a time, so nobody is cut.
        NextState[] views = [ViewOf(0, 0, 1), .. new[] { -350, 0, 350, 350 }.Select(x => ViewOf(x, -80, 1.83f)), ViewOf(0, 0, 1)];
        // Read talks and state side by side: the cap boy goes with the view of everybody, and the
        // views at -350, 0, 350 and 350 with the other four, who stand at -350, 0, 360 and 710.
        // The sixth view, of everybody again, is one more than there are talks. A new talk needs
        // its view at the same index.
        var part = new C9_L12_V2
        {
            talks = [.. crowd.Select((c, i) => Turn((i == 2 ? "pip surprised" : "pip", c.Asks), ("mei", c.Tells)))],
            state = views,
            problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer))],
        };
        // Whose thing is found shows what it's good for.
        Dictionary<string, Node> near = new()
        {
            ["cap"] = View(Place.Park, 1.3f, 0, 40, Pic("🥅", 330, -60, 900), Stands("cap boy", 200, 1.15f, -420), Pic("⚽", -700, 200, 260).Moves(200, -120, .2f, .5f)),
            ["kite"] = View(Place.Hills, 1.2f, 0, 20, Stands("kite girl", -200, 1.1f, -420).Moves(100, -130, .2f, 1.4f), Friend("mei", -640, Pose.PointUp, 1.1f, -420)),
            ["headphones"] = View(Place.Street, Mood.Evening, 1.4f, 0, 40, Stands("headphones man", 60, 1.3f, -430).Wobbles(9, .1f).Wobbles(9, .9f), Pic("🎶", 480, 300, 300), Friend("pip", -560, Pose.Listen, 1.1f, -420)),
            ["wheelchair"] = View(Place.Street, 1.2f, 0, 20, Flat("post", -850, -70, 30, 700, Color.Ink, 8), Pic("🏁", -640, 90, 420), Stands("wheelchair woman", 700, 1.25f, -420).Moves(-60, -420, .1f, .8f), Pic("💨", 520, -200, 380).Comes(.7f)),
            ["guitar"] = View(Place.Park, Mood.Evening, 1.4f, 0, 40, Stands("guitar girl", 130, 1.3f, -430), Pic("🐈", -480, -190, 460), Pic("🎵", 520, 260, 260)),
        };
        // Select is lazy, so the figures are built when the scene reads this, which it does once.
        // A second reading would build a second crowd; store it in an array before using it twice.
        var people = crowd.Select(c =>
        {
            // A light on the ground marks who is spoken of, and then one sees why.
            var (waits, does) = (Stands(c.Who, 0, 1, 0), Later(Acts(c.Who)));
            // The light needs references to waits and does, so both are made first and then put
            // into the group as well. They have y 0 because the group gives the place on the
            // ground, and the zoom set next shrinks all of it, light included.
            var person = Group(c.Who, c.X, c.Who == "kite girl" ? -260 : Ground, 0, 0,
                Later("right", Pill("light", 0, -6, 420, 70, Color.Yellow.Fade(.3f), new PopUp(), new ComesAlive { Waits = waits, Does = does, Stays = false })),
                waits, does);
            person.Zoom = .74f;
            return person;
        });
        // The pictures in near are put into the scene here and also pointed to by the mark on
        // their button, so both mean the same node. near[thing.Name] throws for a thing without a
        // picture. Zip stops at the shorter side, so a sixth thing needs SideBySide to give six
        // places.
        return Scene(part,
        [
            new Node("Main") { With = { new Backdrop(Place.Park), people } }.Fill(),
            .. views.Select(v => v.target),
            Later(Group("ButtonPanel", 60, 312, 0, 0, things.Zip(SideBySide(5, 255), (thing, x) =>
                Panel(thing.Name,
                    x, 0, 222, 222, Color.White,
                    RightMark(222, 222).With(new ComesAlive { Does = Later(near[thing.Name]), Stays = false }),
                    Pic(thing.Picture, 0, 0, 180),
                    WrongSign(150)).Calls(part.OnButtonClick)))),
            .. near.Values,
        ]);
    }

    /// <summary>
    /// The last case is for the guitar girl, the one name in V2's crowd without a case of her own.
    /// The cap boy is drawn afresh because he holds a ball here; the others start from Stands. The
    /// wheelchair woman goes from 420 to 20, so she comes in from the right.
    /// </summary>
    static Node Acts(string who) => who switch
    {
        "cap boy" => With(Friend("👦🏽", 0, Pose.Hold, 1, 0, "⚽", RedCap)),
        "kite girl" => Stands(who, 0, 1, 0).Moves(0, 40, .1f, .9f),
        "headphones man" => With(Stands(who, 0, 1, 0).Wobbles(8, .1f).Wobbles(8, 1), Pic("🎶", 200, 560, 170)),
        "wheelchair woman" => With(Stands(who, 420, 1, 0).Turned(7).Moves(20, 30, .1f, .5f), Pic("💨", 215, 60, 210).Comes(.4f)),
        _ => With(Stands(who, 0, 1, 0).Wobbles(5, .1f).Wobbles(5, 1), Pic("🎵", -200, 460, 150)),
    };

    /// <summary>
    /// All twelve people are met first, and then six things go back to their owners. For each of
    /// these, lost names two entries of People, one before and one after, such as boy and balloon
    /// boy.
    /// </summary>
    public Node V3()
    {
        (string Who, string Sign, string Line)[] people =
        [
            ("balloon boy", "the boy with the balloon", "He's holding it, or it's holding him."),
            ("sunglasses girl", "the girl in sunglasses", "She thinks it's evening."),
            ("newspaper man", "the man with the newspaper", "It's from last week."),
            ("pushed woman", "the woman with the pushchair", "The baby is pushing today!"),
            ("skateboard boy", "the boy on the skateboard", "He says he can stop."),
            ("ice cream girl", "the girl with the ice cream", "She has one on her nose, too."),
            ("wheelchair man", "the man in the wheelchair", "He's carrying everybody's bags."),
            ("dog woman", "the woman with the dog", "Or the dog with the woman."),
            ("headphones boy", "the boy with the headphones", "Don't ask him the time."),
            ("boots girl", "the girl in the wellies", "It's sunny, but she's ready."),
            ("beard man", "the man with the beard", "A bird lives in it."),
            ("flowers woman", "the woman with the flowers", "A bee is following her."),
        ];
        (string Line, string Thing, Sprite Picture, string Before, string After)[] lost =
        [
            ("The wind took it, and he's crying.", "balloon", "🎈", "boy", "balloon boy"),
            ("The sun is back, and she can't see.", "sunglasses", Sunglasses, "girl", "sunglasses girl"),
            ("The baby can't walk yet. What does Mum need?", "pushchair", Pushchair, "woman", "pushchair woman"),
            ("He can't read the news without it.", "newspaper", "📰", "man", "newspaper man"),
            ("He's standing on one leg and looking for wheels.", "skateboard", "🛹", "wheel boy", "skateboard boy"),
            ("The girl in yellow wants it. It's melting, quick!", "ice cream", Dyed("🍦", "#FF8FB8"), "other girl", "ice cream girl"),
        ];
        // For the first person this gives "The boy with the balloon! He's holding it, or it's
        // holding him." Sign must not be empty, as Sign[0] would throw.
        string Told((string Who, string Sign, string Line) p) => $"{char.ToUpperInvariant(p.Sign[0])}{p.Sign[1..]}! {p.Line}";
        // playText, playAudio and the cards with signs further down are all made from people and
        // so keep one order. An answer is the thing, a comma and the slot's name, as in
        // "balloon,boy of the balloon"; PlacesFor has to get exactly that slot name.
        var part = new C9_L12_V3
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            playText = [.. people.Select(p => p.Line)],
            playAudio = [.. people.Select(p => Spoken(Told(p)))],
            problems = [.. lost.Select(l => Ask(l.Line, $"{l.Thing},{l.Before} of the {l.Thing}"))],
        };
        // The cards' order differs from that of the questions, so the next card isn't simply the
        // next answer. Spell the names as in lost: on a miss Array.Find doesn't throw but returns
        // a default tuple, without a picture.
        string[] order = ["newspaper", "ice cream", "balloon", "skateboard", "pushchair", "sunglasses"];
        // Four cards at a time, at x -600, -250, 100 and 450, level with the counter drawn at
        // -262.
        var cards = CardsToDrag(part, [.. order.Select(o => (o, Array.Find(lost, l => l.Thing == o).Picture))], 200, i => new(-600 + i * 350, -262), atOnce: 4);
        PlacesFor(part, [.. lost.Zip(SideBySide(6, 300), (l, x) => Owner($"{l.Before} of the {l.Thing}", l.Before, l.After, x))]);
        // now has one text per question, and text n contains number n, so the true owner is there
        // each time: "1,0,3" for the balloon, "2,5,4" for the ice cream. from and step put the
        // three at -560, 0 and 560. The landscapes follow the questions too, so a seventh lost
        // thing needs an entry in these lists as well.
        return On(Place.Market, Scene(part,
            Group("people", 0, 0, World.Width, World.Height,
                Page(Place.Market, Friend("mei", -200, Pose.Wave, 1.3f, -420)),
                AsOne(),
                Group("cards", 0, 0, World.Width, World.Height, people.Select(p => Later(Named(p.Who, Meets(p.Who).With(Sign(p.Sign, 150, 440, 68))))))),
            Later(Group("things", 0, 0, World.Width, World.Height, [
                // Everybody has lost something somewhere else.
                WithEachQuestion(Landscape(Place.Playground, 1.2f), AsOne(Landscape(Place.Beach, 1.2f), Pic("☀️", 290, 400, 200)), Landscape(new(Place.Street, Mood.Evening), 1.2f),
                    Landscape(new(Place.Park, Mood.Evening), 1.2f), Landscape(Place.Street, 1.2f), Landscape(new(Place.Beach, Mood.Evening), 1.2f)),
                .. part.slotItemList, Flat("counter", 0, -262, 1860, 220, "#C98E5C", 20), cards,
                Group("near", 0, 0, 0, 0, [new AFewAtATime { things = part.slotItemList, now = ["1,0,3", "1,2,4", "5,2,3", "3,4,0", "1,4,5", "2,5,4"], from = -560, step = 560 }])]))));

        // Mei goes through the town, and everybody does something to her.
        static Node Meets(string who)
        {
            // Mei stands 130 further left than the x she is given: the usual -480 puts her at
            // -610.
            static Node Mei(Pose pose, float x = -480, float size = .8f, Sprite? holds = null) => Friend("mei", x - 130, pose, size, -420, holds);
            Node Them(float x = 200, float size = 1.35f, float y = -430) => Stands(who, x, size, y);
            // The last case is the flowers woman; a new person without a case would get her bee.
            // Times fit together: the skateboard boy moves with .1 and 1.2, and the fruit jumps at
            // 1.1, 1.2 and 1.3, just as he arrives. Mei and the balloon boy are one group, so the
            // bobbing lifts both.
            return who switch
            {
                "balloon boy" => View(Place.Playground, 1.2f, 0, 20, AsOne(Them(200, .95f, -330), Mei(Pose.PointUp, 70, .8f)).Bobs(0, 60, .3f, .8f).Bobs(0, 60, 1.9f, .8f)),
                "sunglasses girl" => View(Place.Beach, 1.3f, 0, 40, Pic("☀️", -740, 330, 260), Them(240, 1.3f), Mei(Pose.Shrug)),
                "newspaper man" => View(Place.Park, 1.4f, 0, 40, Them(200, 1.05f), Mei(Pose.Read, -440), Pic("🐦", 355, 172, 150)),
                "pushed woman" => View(Place.Street, 1.2f, 0, 20, Mei(Pose.Laugh, -620), Them(700, 1.15f).Moves(130, -430, .2f, 2)),
                "skateboard boy" => View(Place.Market, 1.5f, 0, 60, Them(900, 1.2f).Moves(60, -430, .1f, 1.2f), Mei(Pose.Jump, -540).Feels(Feeling.Surprised),
                    AsOne(new[] { ("🍎", -200), ("🍊", 480), ("🍋", 700) }.Select((fruit, i) => Pic(fruit.Item1, fruit.Item2, -330, 150).Bobs(0, 330 + i * 60, 1.1f + i * .1f, .5f)))),
                "ice cream girl" => View(Place.Beach, Mood.Evening, 1.2f, 0, 20, Them(260, 1.2f), Mei(Pose.Nose)),
                "wheelchair man" => View(Place.Station, 1.3f, 0, 40, Them(300, 1.35f), Mei(Pose.Hold, -400, holds: "🎒"), Pic("🛍️", -30, -290, 230)),
                "dog woman" => View(Place.Park, Mood.Evening, 1.2f, 0, 20, Them(0, 1.15f).Moves(360, -430, .3f, 1), Mei(Pose.Run, -560).FacingRight()),
                "headphones boy" => View(Place.Street, Mood.Evening, 1.5f, 0, 60, Them(330, 1.25f).Wobbles(6, .3f).Wobbles(6, 1.2f), Mei(Pose.Shout, -420).FacingRight(), Pic("⌚", -700, 130, 230)),
                "boots girl" => View(Place.Hills, 1.2f, 0, 20, Pic("☀️", -740, 330, 260), Them(260, 1.25f), Mei(Pose.SitOnTheGround, -430), Pic("puddle", 260, -430, 480)),
                "beard man" => View(Place.Garden, 1.4f, 0, 40, Them(200, 1.2f), Mei(Pose.Hush, -430), Pic("🐦", 640, 300, 200).Moves(330, 130, .5f, .9f)),
                _ => View(Place.Market, Mood.Evening, 1.3f, 0, 40, Them(260, 1.15f), Mei(Pose.Run, -520), Pic("🐝", -130, 260, 190).Moves(-260, 200, .4f, 1)),
            };
        }

        static Node Owner(string name, string before, string after, float x)
        {
            // Kept in a variable because the Instead under "right" has to point at this very node
            // to replace it with the picture of after.
            var waiting = Pic(Of(before), 0, 0, 690);
            return Group(name, x, 150, 480, 640,
                new Shape { Color = Color.Clear },
                waiting,
                Later("right", Group("", 0, 0, 690, 690, new Instead { of = waiting }, new PopUp(), Pic(Of(after), 0, 0, 690))),
                Later("right1", AsOne()));
        }
    }

    public Node V4()
    {
        // The names between answer and place are the other people on the page, so the answer isn't
        // among them. The dog woman is written out because her dog is part of both drawings: he is
        // 680 wide while she waits and 900 when she rides him, smaller herself and sitting at y
        // -110.
        QuestionPage[] pages =
        [
            Who("Who is the boy with the big red balloon?", "balloon boy", "skateboard boy, cap boy, headphones boy", Place.Playground, Mood.Day, "It was in a tree all night.",
                View(Place.Park, Mood.Night, 1.3f, Near("oak", 260, 120, 1250), Pic("🎈", 330, 250, 330).Wobbles(8, .3f), Pic("🦉", 60, 220, 260), Stands("boy", -520, 1.3f, -420))),
            new("Who is the woman with the big dog?", "dog woman", View(Place.Park, Mood.Evening, 1.3f,
                Somebody("pushchair woman", -710), Somebody("flowers woman", -330),
                Spot("dog woman", 330, -60, 900, 680, AsOne(Pic("🐕", 480, -110, 680), Friend("👩🏾", 40, Pose.Stand, 1, -410)),
                    AsOne(Pic("🐕", 230, -90, 900), Friend("👩🏾", 350, Pose.Sit, .75f, -110).Meant()).Bobs(0, 40, .2f, .6f).Moves(60, 0, 1, 1))), "Today he's taking her for a walk."),
            Who("Who is the man with the nest in his beard?", "beard man", "newspaper man, headphones man, wheelchair man", Place.Garden, Mood.Evening, "Shh! They're asleep.",
                View(Place.Garden, Mood.Night, 2, 0, 60, Pic("🌕", -660, 300, 300), Scaled(Bearded(Pose.Hush), 1.75f, -780).Meant(), Pic("💤", 260, -130, 200).Comes(.3f))),
            Who("Who is the man in the fast wheelchair?", "wheelchair man", "beard man, wheelchair woman, newspaper man", Place.Street, Mood.Day, "He's never late.",
                View(Place.Hills, Mood.Day, 1.3f, Friend("rabbit", 640, Pose.Run, 1.1f, -400).Feels(Feeling.Tired), Pic("💨", 230, -240, 420), Stands("wheelchair man", 300, 1.35f, -420).Moves(-330, -420, .1f, .8f))),
            Who("Who is the girl in wellies on a sunny day?", "boots girl", "girl, kite girl, ice cream girl", Place.Hills, Mood.Day, "There's always a puddle.",
                View(Place.Desert, Mood.Day, 1.3f, Pic("🐪", 520, -130, 620), Oval(-260, -345, 900, 130, "#8FC4F0", "#5E97D6"),
                    Stands("boots girl", -260, 1.25f, -345).Bobs(0, 130, .1f).Bobs(0, 130, 1), Pic("💦", -610, -210, 300).Comes(.5f),
                    Pic("💦", 90, -210, 300).Mirrored().Comes(.5f))),
            Who("Who is the boy with the big headphones?", "headphones boy", "skateboard boy, balloon boy, cap boy", Place.Playground, Mood.Evening, "Pardon? What?",
                View(Place.Street, Mood.Night, 1.3f, Friend("bear", -560, Pose.Drum, 1.25f, -420), Stands("headphones boy", 20, 1.35f, -420), Friend("mouse", 580, Pose.Shout, 1.6f, -420), Pic("💥", -300, 240, 260).Comes(.4f))),
        ];
        // Stored as an array because the names in items and the nodes in itemObjs must come from
        // the same objects, in the same order.
        Node[] people = [.. pages.SelectMany(page => page.Spots)];
        string[] replies = [.. pages.Select(page => page.Reply!)];
        var part = new C9_L12_V4
        {
            problems = [.. pages.Select(page => Ask(page.Line, page.Answer))],
            items = [.. people.Select(person => new TapItem { _identifier = person.Name })],
            itemObjs = people,
            ansText = replies,
            ansAudio = Spoken(replies, "pip"),
            errAudio = [.. pages.Select(_ => Spoken("Nope, you've got the wrong person!"))],
        };
        return On(Place.Playground, Scene(part, new Approach { Enough = 0 }, WithEachQuestion(pages.Select(page => page.Page)).Fill()));
    }

    /// <summary>
    /// Waits and Has are finished nodes, not factories, so an entry of found serves one slot only.
    /// Owner is just the slot's name and needn't be a key in People.
    /// </summary>
    public Node V5()
    {
        (string Line, string Thing, Sprite Picture, string Owner, Node Waits, Node Has)[] found =
        [
            ("This kite was on the roof. It belongs to the girl with the apple.", "kite", "🪁", "apple girl",
                With(Friend("👧🏾", 0, Pose.Hold, y: 0, holds: "🍎")), Scaled(People["kite girl"](), 1, 0)),
            ("This red cap belongs to the boy with the ball.", "cap", RedCap, "ball boy",
                With(Friend("👦🏽", 0, Pose.Hold, y: 0, holds: "⚽")), Scaled(People["cap boy"](), 1, 0)),
            ("These headphones belong to the man with the cake. They're still singing!", "headphones", Headphones, "cake man",
                With(Friend("👨🏽", 0, Pose.Hold, .94f, 0, "🍰")), Scaled(People["headphones man"](), 1, 0)),
            ("The woman with the flowers can't find her sunglasses.", "sunglasses", Sunglasses, "woman",
                With(Friend("👩🏼", 0, Pose.Hold, .94f, 0, "💐")), With(Friend("👩🏼", 0, Pose.Wave, .94f, 0).OnFace(Pic(Sunglasses, 0, 0, 0), 0, .68f))),
            ("This bottle of milk belongs to the baby.", "milk", "🍼", "baby",
                With(Pic(Pushchair, 0, 200, 470), Friend("👶🏻", 0, Pose.Sit, .6f, 150)),
                With(Pic(Pushchair, 0, 200, 470), Friend("👶🏻", 0, Pose.Drink, .6f, 150, "🍼"))),
        ];
        var part = new C9_L12_V5
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. found.Select(f => Ask(f.Line, $"{f.Thing},{f.Owner}"))],
        };
        // First three of them stand there, then the other two, and whoever had the kite. Nobody has lost the bucket or the key.
        const float from = -190, step = 450;
        // The cards are numbered in this order: the five things 0 to 4, then the bucket 5 and the
        // key 6. The texts in now use these numbers, so a new thing before the bucket moves them.
        // All cards get one position, since AFewAtATime spreads them out.
        var cards = CardsToDrag(part, [.. found.Select(f => (f.Thing, f.Picture)), ("bucket", "🪣"), ("key", "🔑")], 250, i => new(0, -255));
        // Scaled hands back f.Waits itself, so the Instead points at the node that stands in the
        // slot. Feet at -340 in a group at 130 come to -210, and the counter, whose top is at -258
        // + 145 = -113, covers them.
        PlacesFor(part, [.. found.Select(f => Group(f.Owner, 0, 130, 420, 600,
            new Shape { Color = Color.Clear },
            Scaled(f.Waits, 1, -340),
            Later("right",
                AsOne(new Instead { of = f.Waits }, new PopUp(), Group("owner", 0, 0, 0, 0, Scaled(f.Has, 1, -340))))))]);
        // This has to follow CardsToDrag and PlacesFor, because it reads the card and slot lists
        // of part. Owners stand at -190, 260 and 710, the cards lie at -280, 80, 440 and 800. Each
        // question's own number must be in both of its texts: the fourth is about the sunglasses,
        // number 3, found in "3,0,4" and "4,6,3,5".
        return On(Place.Station, Scene(part,
        [
            WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night }.Select(hour => Landscape(new(Place.Station, hour), 1.2f))),
            Host(),
            .. part.slotItemList,
            Flat("counter", 260, -258, 1400, 290, "#C98E5C", 20),
            AsOne(new AFewAtATime { things = part.slotItemList, now = ["0,1,2", "0,1,2", "0,1,2", "3,0,4", "3,0,4"], from = from, step = step }),
            AsOne(new AFewAtATime { things = [.. part.dragItemList.Select(card => card.Parent!)], now = ["2,0,5,1", "2,0,5,1", "2,0,5,1", "4,6,3,5", "4,6,3,5"], from = -280, step = 360 }),
            cards,
        ]));
    }
}
