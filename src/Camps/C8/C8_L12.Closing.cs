namespace Kestova.Camps;

// Things go to what people need them for, and there one sees them at work.
public sealed partial class C8_L12
{
    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("lamp", "lamp"), ("horse", "🐎"), ("headphones", "🎧"), ("bell", "🔔"), ("telephone", Telephone),
            ("computer", PictureOf("computer")), ("candle", "🕯️"), ("mobile", "📱"), ("violin", "🎻"), ("plane", "✈️"),
        ];
        (string Name, Sprite Picture)[] uses = [("we talk", Talk), ("we travel", "🧳"), ("we see at night", AtNight), ("we listen to music", "🎶"), ("we get the news", "📰")];
        (string Line, string Thing, string Use, string Reply, Node Then)[] asked =
        [
            ("Nobody had a car. What took them to town?", "horse", "we travel", "The horse, and it wanted a carrot.", Page(Place.Hills, Friend("grandpa", -100, Pose.RideAHorse, 1.05f), Pic("🥕", 620, -230, 260))),
            ("The cord was two metres long, and so was the talk.", "telephone", "we talk", "Hello? Yes. No! Really?", Page(Place.LivingRoom, Friend("grandma", -260, Pose.Phone, 1.15f, holds: "📞"), Friend("🐈", 400, Pose.Sleep, 1.1f))),
            ("Blow, and it's dark again.", "candle", "we see at night", "And good night!", Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("owl", -260, Pose.Read, 1.2f), Pic("🕯️", 360, -130, 430))),
            ("Ding, ding! A man had something to say.", "bell", "we get the news", "The king has a new hat!", Page(Place.Castle, Friend("dad", -300, Pose.Shout, 1.1f), Pic("🔔", 160, 60, 360).Rocks(12), Friend("🤴", 600, Pose.Shrug, .95f, wears: "👒"))),
            ("Grandpa played it, and the dog sang.", "violin", "we listen to music", "Wow-ow-ow!", Page(Place.LivingRoom, Friend("grandpa", -300, Pose.PlayTheViolin, 1.15f), Friend("🐕", 380, Pose.Laugh, 1.2f))),
            ("Now it's above the clouds in ten minutes.", "plane", "we travel", "Look, our house is tiny!", Page(Place.Mountains, Pic("✈️", 0, 60, 700).Moves(-60, 110, .1f, 2), Pic("☁️", -620, -350, 900), Pic("☁️", 0, -400, 900), Pic("☁️", 620, -350, 900))),
            ("It's in your pocket, and Grandma's face is in it.", "mobile", "we talk", "Hello, Grandma! Your nose is very big.", Page(Place.Street, Friend("pip", -460, Pose.Wave, 1.3f), Scenic.Box(260, 40, 480, 840, 60, "#24406B", "#16294A"), Scenic.Box(260, 40, 430, 720, 30, "#FFE9C9", "#F4C9A0"), Pic(Doing("grandma", Pose.Wave), 260, 30, 640))),
            ("Click! The monster is only a coat.", "lamp", "we see at night", "Phew! Hello, coat.", Page(Place.Bedroom, Friend("jun", -460, Pose.Laugh, 1.1f), Pic("lamp", 0, -160, 360), Pic("🧥", 460, -40, 600))),
            ("It has a keyboard, and it knows today's weather.", "computer", "we get the news", "Rain! Where's my umbrella?", Page(Place.Room, Friend("mei", -300, Pose.Type, 1.15f), Pic("🌧️", 400, 200, 430))),
            ("You dance on the bus, and nobody knows why.", "headphones", "we listen to music", "La, la, la!", Page(Place.Bus, Friend("fox", -60, Pose.Dance, 1.2f, wears: "🎧"), Friend("owl", 560, Pose.Stand, 1.05f).Feels(Feeling.Surprised))),
        ];
        var part = new C8_L12_V8 { problems = [.. asked.Select(a => Ask(a.Line, $"{a.Thing},{a.Use}").Reply(a.Reply))] };
        var cards = CardsToDrag(part, things, 320, i => new((i - 1.5f) * 400, -170), atOnce: 4);
        PlacesFor(part, [.. uses.Zip(SideBySide(5, 376), (u, x) => Group(u.Name, x, 225, 356, 330,
        [
            new Shape { Color = "#FFF6E0", Radius = 40, Shadow = 10 },
            Pic(u.Picture, 0, 44, 210),
            Text(u.Name, 46, 0, -112, 346, 90, weight: 800),
            RightMark(356, 330),
            .. asked.Where(a => a.Use == u.Name).Select(a => Later(a.Thing, AsOne())),
        ]))]);
        return WithCounter(On(Place.Market, Scene(part,
            Group("uses", 0, 0, 0, 0, part.slotItemList),
            cards,
            new Node("then") { With = { new PagesOfMarks { Marks = [.. asked.Select(a => part.slotItemList.First(slot => slot.Name == a.Use)[a.Thing])] }, asked.Select(a => Later(a.Then)) } }.Fill())), part,
            Page(Place.LivingRoom, Friend("grandma", -380, Pose.Phone, 1.15f, holds: "📞"), Friend("pip", 200, Pose.Eat, 1.3f, holds: "🍕"), Friend("fox", 640, Pose.Eat, 1.05f, holds: "🍕")))
            .Ends("grandma", "Ring, ring! One more pizza, please.");
    }
}
