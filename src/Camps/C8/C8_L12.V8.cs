/*
 * Builds a task in which someone lacks a thing and then shows it at work. V8 keeps one row per
 * question in asked, and the row's position ties together the problem, the four things on offer,
 * the table and both pictures. OneForEachQuestion reads the current question from the QuizPart
 * above it and leaves only the matching place active. Cards and places have to be made before the
 * scene, which reads the part's two item lists.
 */
namespace Kestova.Camps;

/// <summary>Of the places that it holds, only the one that the question is about is there.</summary>
public sealed class OneForEachQuestion : Component
{
    protected override void OnFrame()
    {
        // With no quiz above, a negative question number or one past the last problem, the places
        // stay as they were.
        if (Node.Above<QuizPart>() is not { questionNum: >= 0 and var number } quiz || number >= quiz.problems.Length) return;
        // V8 writes an answer as thing, comma, use, and names each place after its use: "horse,we
        // travel" activates "we travel" but not "we talk". Only the end is compared, so no use may
        // end with the name of another.
        foreach (var place in Node.Children) place.Active = quiz.problems[number]._answer.EndsWith(place.Name, StringComparison.Ordinal);
    }
}

// Somebody lacks a thing, and when it is brought one sees it at work.
public sealed partial class C8_L12
{
    /// <summary>
    /// Thing and Offered have to repeat names from things letter for letter. The ten rows share
    /// five uses, so each place serves two questions with different right things: "we travel" wants
    /// the horse first and the plane later.
    /// </summary>
    public Node V8()
    {
        const float x = -640;
        (string Name, Sprite Picture)[] things =
        [
            ("plane", JetOnWheels), ("candle", DarkCandle), ("horse", "🐎"), ("headphones", "🎧"), ("computer", PictureOf("computer")),
            ("bell", HandBell), ("lamp", DarkLamp), ("violin", "🎻"), ("telephone", Telephone), ("mobile", SmallPhone),
            // Nobody needs these.
            ("car", "🚗"), ("steam train", SteamTrain), ("sun lamp", SunLamp),
        ];
        // Beside the right thing lies what one has for that at another time.
        (string Who, string Line, string Use, string Thing, string Offered, string Reply, Node Lacks, Node Then)[] asked =
        [
            ("grandpa", "There are no trains, cars or planes yet. How do I get to town?", "we travel", "horse", "car,horse,plane,steam train", "But first it wants a carrot.", Page(Place.Hills, Friend("grandpa", x, Pose.Shrug, 1.05f, wears: "🎩")),
                Page(Place.Hills, Friend("grandpa", -100, Pose.RideAHorse, 1.05f), Pic("🥕", 620, -230, 260))),
            ("mei", "No mobiles or computers yet! How can I talk to my friend?", "we talk", "telephone", "mobile,bell,computer,telephone", "Sixty years later, they're still talking!", HerRoom(Young(x, Pose.Think, 1.2f)),
                Page(Place.LivingRoom, OnThePhone(Friend("grandma", -380, Pose.Phone, 1.15f, holds: Receiver)), Friend("🐈", 130, Pose.Sleep, .8f), Table(640, Ground, 360, 200), Pic(OffTheHook, 640, -30, 300), Curls(new(-420, 60), new(560, 20), 260, 36))),
            ("owl", "It's dark, and there are no lamps yet. I want to read!", "we see at night", "candle", "candle,sun lamp,bell,lamp", "<by=owl>Good evening! Do you read, too?", Page(Place.Bedroom, Mood.Night, Friend("owl", x, Pose.Read, 1.2f, wears: "nightcap")).Bare(),
                Page(Place.Bedroom, Mood.Night, Glow(0, 60, 2300), Friend("owl", -420, Pose.Read, 1.25f, wears: "nightcap").Shining(), Glowing("🕯️", 480, -60, 600, 1.5f), Friend("🦋", 90, Pose.Fly, .9f, 60)).Bare()),
            ("dad", "No phones or computers yet! How do I tell everybody the news?", "we get the news", "bell", "telephone,computer,bell,mobile", "<by=dad>Ding, dong! The king has a new hat!", Page(Place.Castle, Friend("dad", x, Pose.Shout, 1)),
                Page(Place.Castle, Friend("dad", -260, Pose.Hold, 1.1f, holds: "🔔").Feels(Feeling.Laughs), Friend("🤴", 460, Pose.Shrug, .95f, wears: "👒"))),
            ("grandpa", "Let's play something! My dog wants to sing.", "we listen to music", "violin", "headphones,lamp,violin,telephone", "Wow-ow-ow!", Page(Place.LivingRoom, Friend("grandpa", x - 130, Pose.Think, 1), Friend("🐕", x + 150, Pose.Sit, .8f)),
                Page(Place.LivingRoom, Friend("grandpa", -300, Pose.PlayTheViolin, 1.15f), Friend("🐕", 380, Pose.Laugh, 1.2f))),
            ("pip", "I must be in Africa tonight! How do I get there?", "we travel", "plane", "plane,car,steam train,horse", "<by=pip>Look, our house is tiny!", Page(Place.Mountains, Friend("pip", x, Pose.Think, 1.3f)),
                FromThePlane()),
            ("pip", "Grandma is far away. I want to see her now!", "we talk", "mobile", "telephone,mobile,bell,headphones", "<by=pip>Hello! I can only see your hair.", Page(Place.Street, Friend("pip", x, Pose.Shrug, 1.3f)),
                Page(Place.Street, Friend("pip", -460, Pose.Wave, 1.3f), Scenic.Box(300, 10, 660, 770, 60, "#24406B", "#16294A"),
                    Group("screen", 300, 10, 600, 690, [new Mask { Radius = 30 }, Scenic.Box(0, 0, 600, 690, 0, "#FFE9C9", "#F4C9A0"), Friend("grandma", 0, Pose.Stand, 1.9f, -1150).Meant()]))),
            ("jun", "Is that a monster? Light, please, but no fire in bed!", "we see at night", "lamp", "candle,bell,violin,lamp", "<by=jun>Phew! Hello, coat.", Page(Place.Bedroom, Mood.Night, CoatStand(-440, "#3A3050"), Pic("🧥", -440, 110, 500).Lit("#5A4F8C").Meant(), Pic("👀", -440, 250, 170), Friend("jun", -775, Pose.Eyes, .95f).Feels(Feeling.Scared)).Bare(),
                Page(Place.Bedroom, Friend("jun", -460, Pose.Laugh, 1.1f), Pic("lamp", -60, -110, 460), CoatStand(430, "#A9704A"), Pic("🧥", 430, 70, 600).Meant())),
            ("mei", "Will it rain today? Let's watch the news.", "we get the news", "computer", "computer,bell,lamp,telephone", "<by=mei>Rain! Where's my umbrella?", Page(Place.Room, Friend("mei", x, Pose.Think, 1.2f)).Bare(),
                Page(Place.Room, Pic(PictureOf("computer"), 250, -20, 880), Pic("🌧️", 280, 110, 330).Trembles(), Friend("mei", -560, Pose.Head, 1.15f).Feels(Feeling.Surprised)).Bare()),
            ("jun", "I want music, but Owl is asleep.", "we listen to music", "headphones", "violin,bell,headphones,telephone", "<by=jun>La, la, la!", Page(Place.Bus, Friend("jun", x - 170, Pose.Think, 1), Friend("owl", x + 190, Pose.Sit, .95f).Feels(Feeling.Asleep)),
                Page(Place.Bus, Friend("jun", -60, Pose.Dance, 1.2f).Behind(Pic(Headphones, 0, 0, 0), 0, 1.2f), Friend("owl", 560, Pose.Ears, 1.05f).Feels(Feeling.Angry))),
        ];
        // The night picture and the lit one share this stand in different colours, so the monster
        // turns out to be the same thing.
        static Node CoatStand(float x, Color wood) => AsOne(Scenic.Box(x, 0, 34, 720, 16, wood), Scenic.Box(x, -335, 260, 36, 18, wood), Scenic.Box(x, 330, 190, 28, 14, wood));
        // Fields, a road and a house, as one sees them through the window.
        static Node FromThePlane() => Page(Place.Room,
        [
            Scenic.Box(0, 0, 2000, 1160, 0, "#F4F7FD", "#CBD6EA"), Scenic.Box(280, 50, 1120, 860, 300, "#FFFFFF", "#B9C6DE"),
            Group("window", 280, 50, 1000, 740, [new Mask { Radius = 250 }, Scenic.Box(0, 0, 1000, 740, 0, "#8FD06A"),
                .. InRows(12, 4, 270, 270, 0, 0).Select((at, i) => Scenic.Box(at.X, at.Y, 268, 268, 4, new Color[] { "#A8DC74", "#F2D56B", "#7CC45A", "#C9E58A", "#E8B95C" }[i * 3 % 5])),
                Scenic.Cord("#FFF3D6", 26, new(-520, -190), new(-160, -90), new(120, 60), new(520, 130)),
                Pic("🏡", -20, 90, 120), Pic("☁️", 330, -170, 420).Moves(180, -170, 0, 3), Pic("☁️", -350, 240, 300).Moves(-450, 240, 0, 3)]),
            Friend("pip", -600, Pose.Point, 1.4f, -430).FacingRight(),
        ]).Bare();
        // Things lie on the ground or on a table.
        const float table = 110;
        // How high the things lie, one entry for each row of asked and in its order. Both the
        // tables and the offset of the cards come from it.
        float[] lie = [0, table, table, 0, table, 0, 0, table, table, 0];
        // Positions in things, so moving the plane or the horse there means changing these too.
        const int plane = 0, horse = 2;
        var part = new C8_L12_V8 { problems = [.. asked.Select(a => a.Who.Asks(a.Line, $"{a.Thing},{a.Use}").Reply(a.Reply))] };
        // The plane and the horse are enlarged below, so they get higher offsets than the -165 of
        // the others.
        var cards = CardsToDrag(part, things, 350, i => new(0, i switch { plane => -65, horse => -120, _ => -165 }));
        // Read after CardsToDrag has been given the part. The indexes below count on dragItemList
        // having the same order as things.
        Node[] homes = [.. part.dragItemList.Select(thing => thing.Parent!.AsThing())];
        homes[plane].Scale *= 1.4f;
        homes[horse].Scale *= 1.15f;
        // All cards shift together: to 110 for the second question, which has a table, and back to
        // 0 for the fourth.
        cards.Add(new MovesWithQuestions { At = [.. lie.Select(up => (Vector2?)new Vector2(0, up))] });
        // Names become positions in things: "car,horse,plane,steam train" turns into "10,2,0,11".
        // A misspelt name would give -1, because FindIndex reports no match that way.
        cards.Add(new AFewAtATime { things = homes, now = [.. asked.Select(a => string.Join(',', a.Offered.Split(',').Select(name => Array.FindIndex(things, t => t.Name == name))))], from = -160, step = 305 });
        // Whoever lacks it has one place, and the question chooses what for.
        PlacesFor(part, [.. asked.Select(a => a.Use).Distinct().Select(use => Group(use, x, 0, 620, 760,
        [
            new Shape { Color = Color.Clear },
            RightMark(620, 760),
            .. asked.Where(a => a.Use == use).Select(a => Later(a.Thing, AsOne())),
        ]))]);
        // An empty node stands in where no table is needed, so the tables stay in step with the
        // questions. Each mark is the node named after the right thing, inside the place named
        // after its use, and it has the same position as its picture among the pages. First throws
        // if no place carries the use, so PlacesFor has to come earlier.
        return WithCounter(On(Place.Market, Scene(part,
            WithEachQuestion(asked.Select(a => a.Lacks)).Fill(),
            WithEachQuestion(lie.Select(up => up > 0 ? Table(305, Ground, 1220, up + 14) : AsOne())),
            Group("uses", 0, 0, 0, 0, [new OneForEachQuestion(), .. part.slotItemList]),
            cards,
            new Node("then") { With = { new PagesOfMarks { Marks = [.. asked.Select(a => part.slotItemList.First(slot => slot.Name == a.Use)[a.Thing])] }, asked.Select(a => Later(a.Then)) } }.Fill())), part,
            Page(Place.LivingRoom, OnThePhone(Friend("grandma", -380, Pose.Phone, 1.15f, holds: Receiver)), Friend("pip", 200, Pose.Eat, 1.3f, holds: "🍕"), Friend("fox", 640, Pose.Eat, 1.05f, holds: "🍕")))
            .Ends("grandma", "Ring, ring! One more pizza, please.");
    }
}
