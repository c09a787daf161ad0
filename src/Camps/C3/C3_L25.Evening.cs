using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The little star's afternoon, and its way home.
public sealed partial class C3_L25
{
    // What is found is used at once.
    static Node Park() => new TestOneTapPart().LooksFor(Place.Park,
            [Landscape(new(Place.Park), 1.2f, 0, 70), Pic("scenery/bench", 680, -60, 520)],
            [
                Playing("slide", -640, 60, 500, 460, Pic("🛝", -640, 60, 640),
                    Pic("🛝", -640, 60, 640),
                    Friend("panda", -570, Pose.SitOnTheGround, .6f, 130).FacingRight().Feels(Feeling.Laughs).Moves(-420, -50, .1f, .5f).Moves(-250, -200, .6f, .4f)),
                Playing("swing", 60, 110, 500, 440, Pic("scenery/swing", 60, 110, 660),
                    Pic("scenery/swing", 60, 110, 660),
                    Friend("rabbit", 60, Pose.Sit, .6f, -90).Feels(Feeling.Laughs).Moves(140, -50, .1f, .4f).Moves(-20, -50, .5f, .7f).Moves(60, -90, 1.2f, .4f)),
                Playing("bucket", 360, -260, 270, 260, Pic("🪣", 360, -260, 280),
                    Pic(Star, 360, -180, 210).Moves(360, -60, .1f, .3f).Wobbles(12, .5f),
                    Pic("🪣", 360, -260, 280)),
                Playing("sand", -130, -280, 400, 220, Pic("sand", -130, -280, 430),
                    Pic("finished castle of sand", -130, -190, 430).Grows(.2f, 0, .01f).Grows(1, .05f, .5f)),
                Playing("helmet", 680, 50, 290, 240, Pic("⛑️", 680, 50, 270),
                    Friend("fox", 680, Pose.RideABike, .8f, -330, wears: "bike-helmet").Moves(1400, -330, .7f, 1.2f)),
            ],
            ("Up, and then down, whee! What is it?", "slide"),
            ("It has two ropes. Where is the swing?", "swing"),
            ("Where is the blue bucket?", "bucket"),
            ("We can build a castle with it. What is it?", "sand"),
            ("You need it on your head when you ride a bike.", "helmet"))
        .Opens(("fox happy", "Hooray, the park! Let's play.", Page(Place.Park,
            Friend("fox", -330, Pose.Run, 1.4f, -430).FacingRight().Moves(-60, -430, .1f, 1.2f),
            Pic(Star, 430, 60, 330).Moves(640, 160, .1f, 1.2f))));

    // Somebody comes out of each picture when its letter is found.
    static Node Letters()
    {
        (string Letter, string Word, Node Page)[] words =
        [
            ("t", "tent", Page(Place.CampSite, Pic("⛺", 0, -60, 900), LeadsTo(Friend("bear", 0, Pose.Wave, .9f, -430).Comes(.1f)))),
            ("n", "nest", Page(Place.Forest, Pic("🪺", 0, -60, 900), LeadsTo(Friend("🐥", 0, Pose.Cheer, 1.1f, 90).Comes(.1f)))),
            ("r", "robot", Page(Place.Laboratory, Pic("🤖", 0, -30, 860), LeadsTo(Pic("🎵", 560, 230, 330).Comes(.1f), Pic("🎶", -560, 130, 330).Comes(.4f)))),
            ("z", "zebra", Page(Place.Zoo, Friend("🦓", 0, Pose.Stand, 2, -500), LeadsTo(Pic("❤️", 560, 260, 330).Comes(.1f)))),
            ("w", "window", Page(Place.LivingRoom, Pic("scenery/window", 0, 40, 1000), LeadsTo(Pic(Star, 0, 60, 430).Comes(.1f)))),
            ("y", "yacht", Page(Place.Sea, Pic("🛥️", 0, -60, 960), LeadsTo(Friend("mouse", 60, Pose.Wave, .8f, 60).Comes(.1f)))),
        ];
        var part = new TestOneTapPart { isRelated = true };
        var pictures = Group("pictures", 0, 0, 0, 0, words.Select(w => Later(Pictured(w.Page, -390, 15, 1060))));
        var group = part.LooksFor(Place.Classroom, [pictures],
                [.. words.Select((w, i) =>
                {
                    var (x, y) = (400 + i * 5 % 6 % 2 * 290, 255 - i * 5 % 6 / 2 * 245);
                    Node Block() => Panel(w.Letter, x, y, 260, 225, Pastels[i % 5], Text(w.Letter, 170, 0, 14, 250, 215, Strong[i % 5].Darker(.2f), weight: 800));
                    return Playing(w.Letter, x, y, 260, 225, Block(), Block().Moves(-690, 170, .1f, .4f));
                })],
                [.. words.Select(w => ($"{char.ToUpperInvariant(w.Word[0])}{w.Word[1..]}. Which letter comes first?", w.Letter))]);
        part._relatedParent = pictures;
        return group.Opens(("owl happy", "S, s, star! And now you. Find the first letter.", Page(Place.Classroom,
            Friend("owl", -430, Pose.Explain, 1.4f, -430),
            Text("s", 330, 60, 150, 300, 400, Color.White, weight: 800),
            Pic(Star, 560, -130, 430).Wobbles(9, .3f).Wobbles(9, 1.2f))));
    }

    // Fox has taken a photo of each place, and from the right one Pip waves.
    static Node Hiding()
    {
        (string Where, Func<Pose, Node> Page)[] places =
        [
            ("in the box", pose => Page(Place.Park, Friend("pip", 0, pose, 1.4f, -180).Floating(), Pic("open-box", 0, -230, 900))),
            ("under the umbrella", pose => Page(Place.Beach, Pic("⛱️", 0, 20, 1050), Friend("pip", -60, pose, 1, -470))),
            ("behind the stone", pose => Page(Place.Meadow, Friend("pip", 250, pose, 1.6f, -360), Pic("🪨", -100, -180, 860))),
            ("on the chair", pose => Page(Place.Kitchen, Pic("🪑", 0, -130, 780), Friend("pip", 0, pose is Pose.Stand ? Pose.Sit : pose, 1.1f, -130).Floating())),
            ("under the table", pose => Page(Place.LivingRoom, Pic("table", 0, -50, 1300), Friend("pip", 0, pose is Pose.Stand ? Pose.SitOnTheGround : pose, .9f, -470))),
        ];
        const float width = 590, height = width * .5625f;
        return new TestOneTapPart().LooksFor(Place.Park,
                [
                    Landscape(new(Place.Park), 1.2f, 0, 70),
                    Friend("fox", -800, Pose.TakeAPhoto, .68f, -380),
                    Pic(Star, 800, -190, 230),
                ],
                [.. places.Select((place, i) =>
                {
                    var at = i * 2 % 5;
                    var (x, y) = (at < 3 ? (at - 1) * 625 : (at - 3.5f) * 625, at < 3 ? 215 : -170);
                    Node Print(Pose pose) => AsOne(Box(x, y, width + 28, height + 28, 20, "#FFFFFF", "#DCE6F2"), Photo(place.Page(pose), x, y, width));
                    return Playing(place.Where, x, y, width, height, Print(Pose.Stand), Print(Pose.Cheer), Pic("❤️", x + 190, y + 80, 130).Comes(.2f));
                })],
                [.. places.Select(place => ($"Pip is {place.Where}. Find her!", place.Where))])
            .Opens(("fox happy", "Ready or not, here we come! Where is Pip?", Page(Place.Park,
                Pic("scenery/oak", 430, 60, 1000),
                Friend("fox", -360, Pose.Eyes, 1.4f, -430),
                Pic(Star, 40, -200, 300).Wobbles(9, .3f))));
    }

    static Node Feeding()
    {
        const float ground = -130;
        var part = new TestDropPart();
        (string Name, string Who, string Line, Sprite Food, float X)[] guests =
        [
            ("bamboo", "panda", "The panda is hungry! Give it the bamboo.", "🎋", 230),
            ("meat", "🦁", "The lion wants some meat.", "🥩", -690),
            ("carrot", "rabbit", "Who can eat the carrot? Give it to the rabbit.", "🥕", 690),
            ("honey", "bear", "Give the bear some honey.", "🍯", -230),
        ];
        Node[] hungry = [.. guests.Select(g => Friend(g.Who, g.X, Pose.Beg, .85f, ground).Feels(Feeling.Hungry))];
        return part.Brings(Place.Zoo, [Landscape(new(Place.Zoo), 1.25f, 0, 130), .. hungry],
                [.. guests.Select((g, i) => new Bring(g.Line, g.Name, g.Food, (g.X, ground + 220, 440, 520),
                    AsOne(new Instead { of = hungry[i] }, Friend(g.Who, g.X, Pose.Eat, .85f, ground, g.Food).Feels(Feeling.Yummy))))])
            .Opens(("bear hungry", "It's lunchtime, and we are so hungry!", Page(Place.Zoo,
                Friend("bear", -330, Pose.Beg, 1.4f, -430),
                Friend("🦁", 330, Pose.Beg, 1.4f, -430).Feels(Feeling.Hungry))));
    }

    static Node Table()
    {
        (string Line, Sprite Thing, int Count, Sprite Becomes)[] kinds =
        [
            ("Tap all the plates.", "plate", 4, "🍕"),
            ("Tap all the forks.", "fork", 3, "🍓"),
            ("Now tap all the glasses.", "glass", 3, "🥛"),
            // They are folded well.
            ("And the napkins!", "napkin", 2, "🦢"),
        ];
        var part = new TestCountPart { m_Counts = [.. kinds.Select(k => k.Count)] };
        int[] all = [.. kinds.SelectMany((k, i) => Enumerable.Repeat(i, k.Count))];
        part.CardList = [.. all.Select((kind, i) =>
        {
            var (thing, becomes) = (kinds[kind].Thing, kinds[kind].Becomes);
            var (x, y) = ((i * 5 % 12 % 6 - 2.5f) * 290, i * 5 % 12 < 6 ? 0 : -245);
            Node Lies() => Pic(thing, x, y, 235).Floating();
            return Spot($"{kind}", x, y, 270, 250, Lies(), thing.Name == "glass" ? null : Lies(), Pic(becomes, x, y + 20, thing.Name == "glass" ? 235 : 160).Floating().Comes(.05f)).Calls(part.OnCardClick, i);
        })];
        return Asked(part, [.. kinds.Select(k => k.Line)],
            [
                Landscape(new(Place.LivingRoom), 1.2f, 0, 110),
                Friend("mouse", -700, Pose.Stand, .95f, -40).Feels(Feeling.Hungry),
                Friend("panda", -240, Pose.Stand, .8f, -40).Feels(Feeling.Hungry),
                Friend("fox", 240, Pose.Stand, .8f, -40).Feels(Feeling.Hungry),
                Friend("bear", 700, Pose.Stand, .85f, -20).Feels(Feeling.Hungry),
                Box(0, -135, 1860, 530, 90, "#4B5FA8", "#38488A"),
                Box(0, -125, 1800, 490, 70, "#5A70BE", "#4A5DA8"),
                .. part.CardList,
            ])
            .Opens(("pip happy", "Our friends are coming! What is on the table?", Page(Place.LivingRoom,
                Pic("scenery/open door", 460, -10, 860),
                Friend("panda", 460, Pose.Wave, 1.1f, -400),
                Friend("pip", -400, Pose.Beckon, 1.4f, -430))));
    }

    // When it is found, the star is home.
    static Node Sky() => new TestOneTapPart().LooksFor(Place.Hills,
            [
                Landscape(new(Place.Hills, Mood.Night), 1.2f, 0, 20),
                Pic("scenery/bough", 720, -20, 640),
                Friend("pip", 130, Pose.PointUp, .95f, -390),
            ],
            [
                Spot("moon", -650, 190, 430, 400, Pic("🌕", -650, 190, 430), Pic("🌝", -650, 190, 430).Wobbles(9, .1f).Wobbles(9, .8f)),
                Playing("rocket", "🚀", -470, -220, 320, rocket => rocket.Moves(-650, 190, .1f, 1).Grows(.3f, .1f, 1)),
                Playing("plane", "✈️", -120, 230, 320, plane => plane.Moves(1200, 700, .1f, 1.8f)),
                Playing("owl", 690, 90, 330, 340, Friend("🦉", 690, Pose.Sit, .9f, -50).Floating(), Friend("🦉", 690, Pose.Cheer, .9f, -50).Floating()),
                Spot("star", 430, -270, 260, 250, Pic(Star, 430, -280, 200), Pic("soft light", 300, 250, 460).Comes(1), Pic(Star, 430, -280, 200).Moves(300, 250, .1f, 1)),
            ],
            ("It's round, and we can see it at night. Where is the moon?", "moon"),
            ("It can fly to the moon. What is it?", "rocket"),
            ("A pilot can fly it. What is it?", "plane"),
            ("Who is awake at night? Hoo, hoo!", "owl"),
            ("It's small and yellow. Find the star.", "star"))
        .Opens(("pip surprised", "It's dark! Now stars can fly. What is in the sky?", Page(new Backdrop(Place.Hills, Mood.Night),
            Friend("pip", -330, Pose.PointUp, 1.4f, -430),
            Pic(Star, 330, -160, 330).Bobs(0, 230, .2f, .5f).Bobs(0, 230, 1.3f, .5f))));
}
