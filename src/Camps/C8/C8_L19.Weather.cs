using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What the weather does to whoever is out in it.
public sealed partial class C8_L19
{
    // The same house is in three weathers.
    public Node V2()
    {
        const float side = 632;
        static Node Waits(string name, float x) => AsOne(Flat("frame", x, 50, 620, 620, Color.White, 60).Floating(), Pic(AtHome(name), x, 50, 586).Floating());
        static QuestionPage Asks(string line, Place place, Mood mood, int at, string right, string others, string reply, Func<float, IEnumerable<IPiece?>> found)
        {
            var names = others.Split(", ").ToList();
            names.Insert(at, right);
            Node[] wrong = [.. names.Select((name, i) => Spot(name, (i - 1) * side, 30, 560, 620, Waits(name, (i - 1) * side))).Where(spot => spot.Name != right)];
            var x = (at - 1) * side;
            // What is found has the sky for itself.
            return new(line, right, View(new(place, mood), 1.3f, at * 150 - 150, 60,
                [.. wrong, Spot(right, x, 30, 560, 620, Waits(right, x), [.. wrong.Select(spot => AsOne(new Instead { of = spot })), .. found(x)])]), reply) { Wrong = "Look at the sky again!" };
        }
        return By(new C8_L19_V2_Quiz(), () => AskOnPages(Place.Hills, "fox",
            Asks("I shook hands with a tree. I thought it was you.", Place.Hills, Mood.Day, 1, "foggy", "lightning, blew", "It was foggy, and the tree was polite.", x =>
                [Pic("🌳", x + 130, -50, 640).Wobbles(8, .3f).Wobbles(8, .9f), Pic("🎩", x + 130, 250, 220), Friend("fox", x - 190, Pose.ShakeHands, 1).FacingRight()]),
            Asks("For one second it was day at night.", Place.Street, Mood.Night, 0, "lightning", "tornado, foggy", "You see it first. Light is so fast!", x =>
                [Flat("day", 0, 0, 1960, 1120, "#FFF6CFD0", 0).Leaves(1), Pic(Flash, x, 60, 620).Floating().Grows(1.15f, .1f, .2f), Friend("fox", x + 330, Pose.Eyes, .9f).Feels(Feeling.Surprised)]),
            Asks("The sky played the drums.", Place.Farm, Mood.Rain, 2, "thunder", "snow, blew", "And then you hear it.", x =>
                [Pic(Thunder, x, 60, 600).Floating().Wobbles(9, .1f).Wobbles(9, .7f).Wobbles(9, 1.3f), Pic("💥", x - 250, 280, 230).Floating().Comes(.2f), Friend("fox", x - 520, Pose.Ears, 1).Feels(Feeling.Scared)]),
            Asks("It turned and turned, and my hat turned, too.", Place.Meadow, Mood.Day, 1, "tornado", "thunder, lightning", "A tornado is a wind that dances in a circle.", x =>
                [Pic(Tornado, x, 0, 640).Floating().Wobbles(10, .1f).Wobbles(10, .8f).Wobbles(10, 1.5f), Pic("🎩", x, 330, 240).Floating().Turns(720, .1f, 2.4f), Friend("fox", x - 380, Pose.Head, .9f).Feels(Feeling.Surprised)]),
            Asks("Our sandwiches flew to the neighbours. Who did that?", Place.Garden, Mood.Day, 0, "blew", "foggy, snow", "The wind blew them there. They said thank you.", x =>
                [Pic(Wind, x, 60, 600).Floating().Grows(1.1f, 0, .4f), .. Enumerable.Range(0, 3).Select(i => Pic("🥪", x + 240, 60, 210).Floating().Moves(560 + i * 130, 330 - i * 230, .2f + i * .3f, 1.3f))]),
            Asks("The goat was white, and so was everything else.", Place.Mountains, Mood.Snow, 2, "snow", "tornado, thunder", "It snowed on her birthday.", x =>
                [Pic(Dyed(Goat, "#F4F8FD"), x - 260, -40, 660).Floating(), Scenic.Oval(x - 230, -400, 1200, 420, "#FFFFFF", "#CFE0F2"), Scenic.Oval(x - 620, -440, 700, 330, "#FFFFFF", "#D8E6F5"), Pic("🎂", x + 190, -240, 330).Comes(.4f), .. Enumerable.Range(0, 6).Select(i => Pic("❄️", x - 250 + i * 100, 420, 110).Floating().Moves(x - 250 + i * 100, -260 + i % 2 * 90, i * 5 % 6 * .15f, 1.6f))])));
    }

    // One sees what the weather did, and the right word tells how it went on.
    public Node V5()
    {
        static Node Veil(string color = "#E9EEF4B8") => Flat("fog", 0, 100, 4000, 2400, color, 0);
        static Node She(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x, pose, 1.15f, -430, holds);
        static Node Leaves(int i) => Pic("🍃", -900, 330 - i * 130, 150).Floating().Moves(700 - i * 210, 420 - i * 150, i * .15f, 1.6f);
        return SentenceBoards.OnPages(new C8_L19_V5(), Place.Island, ["foggy", "windy", "sunny", "rainy", "snowy"],
            (Page(Place.Sea, She("owl", -160, Pose.Sing), Veil(), Pill("glow", 360, -60, 560, 560, "#FFC96B80"), Pic("🏮", 360, -60, 330)),
                Page(Place.Sea, Pic("🚢", 900, -20, 760).Moves(360, -20, 0, 1.8f), Veil("#E9EEF470"), She("owl", -420, Pose.Wave)),
                "She sang so that nobody stepped on her. It was [foggy].", "It was foggy in the north, and Owl was the horn."),
            (Page(Place.Sea, [She("fox", -200, Pose.Run), Pic("🧣", 400, 200, 330).Floating().Turned(24), Pic(Wind, -700, 160, 460).Floating(), .. Enumerable.Range(0, 4).Select(Leaves)]),
                Page(Place.Desert, Friend("🐪", 330, Pose.Stand, 1.3f, -430), Friend("🐵", -300, Pose.Dance, 1.2f, -430).PutsOn("🧣")),
                "His scarf was in Africa before him. It was [windy].", "It was windy at sea. Write to us, scarf!"),
            (Page(new Backdrop(Place.Hills, Mood.Snow), She("rabbit", 0, Pose.Stand), Scenic.Oval(0, -330, 1600, 860, "#FFFFFF", "#C3D8EE"), Pic("🛷", 470, -60, 330).Floating().Turned(-18), Scenic.Oval(620, -330, 900, 520, "#FFFFFF", "#CFE0F2"), Scenic.Oval(-620, -400, 900, 480, "#FFFFFF", "#CFE0F2")),
                Page(new Backdrop(Place.Hills, Mood.Snow), She("rabbit", -60, Pose.Cheer), Pill("snow", -60, -470, 900, 330, Color.White), She("panda", 560, Pose.Dig)),
                "Only her ears were above it. It was [snowy].", "It was snowy, and Rabbit was hard to find."),
            (Page(Place.Beach, Pic("🌞", 420, 250, 420).Floating().Turns(60, 0, 3), She("bear", -120, Pose.Nose).Feels(Feeling.Spicy)),
                Page(Place.Beach, Pic("🏖️", 420, -80, 700), She("bear", -200, Pose.Hold, "🧴").Feels(Feeling.Happy)),
                "He forgot his hat, and now he's pink. It was [sunny].", "It was sunny. Next time, cream!"),
            (Page(new Backdrop(Place.Street, Mood.Rain), Flat("water", 0, -330, 4000, 330, "#5CB8EA", 0), Friend("mouse", -60, Pose.Row, 1.4f, -330)),
                Page(new Backdrop(Place.SchoolYard, Mood.Rain), Flat("water", 0, -330, 4000, 330, "#5CB8EA", 0), Friend("mouse", -800, Pose.Row, 1.4f, -330).Moves(-260, -330, 0, 2), Pic("🦆", 330, -150, 300), Pic("🎒", 620, -160, 260)),
                "The street was a river, and she rowed to school. It was [rainy].", "It was rainy, and Mouse was the captain."),
            (Page(Place.Meadow, [Friend("mei", -160, Pose.Fly, .85f, -230).Meant(), Pic("🪁", 330, 160, 330).Floating(), .. Enumerable.Range(0, 4).Select(Leaves)]),
                Page(Place.Street, Pic("clock-tower", 0, -230, 700), Friend("mei", 0, Pose.Cheer, .6f, 95).Feels(Feeling.Surprised).Meant(), Pic("🪁", 330, 300, 300).Floating()),
                "The kite took her for a walk. It was [windy].", "It was so windy that Mei went up in the air."),
            (Page(new Backdrop(Place.Park, Mood.Snow), She("panda", -260, Pose.Cheer), Pic("⛄", 330, -80, 640)),
                Page(new Backdrop(Place.Park, Mood.Snow), Pic("⛄", 330, -80, 640), She("rabbit", -160, Pose.Eat, "🥕"), She("panda", -620, Pose.Head).Feels(Feeling.Surprised)),
                "He built a friend with a carrot nose. It was [snowy].", "It was snowy until Rabbit ate the nose."),
            (Page(Place.Street, She("grandpa", -260, Pose.Shrug), Friend("🐕", 300, Pose.Cheer, 1.2f, -430), Veil("#E9EEF4A0")),
                Page(Place.LivingRoom, She("grandpa", -420, Pose.Drink, "☕"), Table(260, -430, 560, 230), Pic("🫖", 420, -110, 220), Friend("🐕", 160, Pose.Sit, .85f, -200).Meant()),
                "He came home with somebody else's dog. It was [foggy].", "It was foggy. The dog stayed for tea."));
    }

    // On the way back Bear is in the basket, and every cloud brings him something.
    public Node V7()
    {
        (string Line, Pose Pose, Feeling Feeling, Backdrop Sky, (string Name, Sprite Picture)[] Things)[] asked =
        [
            ("Snow! Something for my hands, something for my neck.", Pose.Stand, Feeling.Scared, new(Place.Mountains, Mood.Snow), [("gloves", "🧤"), ("scarf", "🧣")]),
            ("Rain! My head and my feet must stay dry.", Pose.Stand, Feeling.Surprised, new(Place.Street, Mood.Rain), [("umbrella", "☂️"), ("boots", "👢")]),
            ("Sun! Something for my head, something for my eyes.", Pose.Stand, Feeling.Happy, new(Place.Beach), [("hat", "👒"), ("sunglasses", "🕶️")]),
            ("It's dark! Two lights, please.", Pose.PointUp, Feeling.Worried, new(Place.Forest, Mood.Night), [("torch", "🔦"), ("lantern", "🏮")]),
            ("Thunder! Who gives me a hug?", Pose.Ears, Feeling.Scared, new(Place.Farm, Mood.Rain), [("sheep", "🐑"), ("teddy", "🧸")]),
            ("Wind! One flies in it, and one sails.", Pose.Run, Feeling.None, new(Place.Sea), [("kite", "🪁"), ("boat", "⛵")]),
            ("Phew, it's hot! Two very cold things.", Pose.Mouth, Feeling.Spicy, new(Place.Desert), [("ice cream", "🍦"), ("ice cube", "🧊")]),
            ("We're lost! Which two know the way?", Pose.Think, Feeling.Worried, new(Place.Jungle), [("map", "🗺️"), ("compass", "🧭")]),
            ("I'm hungry up here. Two things to eat!", Pose.Knees, Feeling.Hungry, new(Place.Hills, Mood.Evening), [("sandwich", "🥪"), ("apple", "🍎")]),
            ("When do we land? Two things that tick.", Pose.Point, Feeling.None, new(Place.River), [("alarm clock", "⏰"), ("watch", "⌚")]),
            ("Grandma can't hear us. Two loud things!", Pose.Shout, Feeling.None, new(Place.Meadow), [("trumpet", "🎺"), ("drum", "🥁")]),
            ("And two presents for Grandma.", Pose.Dance, Feeling.Happy, new(Place.Garden), [("flowers", "💐"), ("cake", "🎂")]),
        ];
        const float basket = -560, size = 310;
        Vector2[] clouds = [new(80, 260), new(590, 300), new(100, -170), new(620, -130)];
        var part = new C8_L19_V7
        {
            rightAudio = Spoken("Thank you, cloud!"),
            problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Things.Select(t => t.Name))))],
            pictures =
            [
                .. asked.Select(a => Later(View(a.Sky, 1.5f, 0, -160,
                    [
                        .. new[] { -250, 250 }.Select(x => Flat("rope", basket + x, 260, 16, 900, "#8A5A3C", 4)),
                        Friend("bear", basket, a.Pose, 1.2f, -300).Feels(a.Feeling).Meant(),
                        .. clouds.Select(c => Pic(Cloud, c.X, c.Y - 150, 350).Floating()),
                    ]))),
            ],
        };
        // He puts on what he gets, or it sticks out of his basket until something else is asked for.
        Dictionary<string, (float X, float Y, float Size)> worn = new() { ["scarf"] = (0, -50, 300), ["hat"] = (0, 290, 360), ["sunglasses"] = (0, 130, 270), ["umbrella"] = (0, 330, 520) };
        Node[] packed = [.. asked.SelectMany(a => a.Things).Select((thing, i) =>
        {
            var (x, y, across) = worn.GetValueOrDefault(thing.Name, (i % 2 == 0 ? -190 : 190, -110, 260));
            return Later(Pic(thing.Picture, basket + x, y, across).Floating());
        })];
        part.itemObjs = [.. asked.SelectMany(a => a.Things).Select((thing, i) => Group(thing.Name, 0, 0, size, size,
            new Shape { Color = Color.Clear },
            Named("img", Pic(thing.Picture, 0, 0, size).Floating()),
            Later("right", AsOne(new ComesAlive { Does = packed[i] })),
            WrongSign(220)))];
        return On(Place.Hills, Scene(part,
        [
            AsOne(new SixAtOnce { Things = part.itemObjs, Size = size, Places = clouds }),
            .. part.pictures, .. part.itemObjs, WithEachQuestion(packed.Chunk(2).Select(two => AsOne(two))), Pic(Wicker, basket, -330, 680).Floating(),
        ]));
    }
}
