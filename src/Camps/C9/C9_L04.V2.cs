namespace Kestova.Camps;

// Who says so? Three are there each time, somewhere else, and the right one does what it has told.
public sealed partial class C9_L04
{
    // Knitted in stripes. It hangs from one point to the other.
    static Node Scarf(float wide, int stripes, Vector2 from, Vector2 low, Vector2 to)
    {
        Vector2 At(float share) => Vector2.Lerp(Vector2.Lerp(from, low, share), Vector2.Lerp(low, to, share), share);
        return AsOne(Enumerable.Range(0, stripes).Select(i =>
        {
            var (start, end) = (At((float)i / stripes), At((i + 1f) / stripes));
            var (middle, along) = ((start + end) / 2, end - start);
            return Box(middle.X, middle.Y, along.Length() + 16, wide, 10, i % 2 == 0 ? "#E5648F" : "#8C6FD0", i % 2 == 0 ? "#C94A78" : "#6F53B5").Turned(MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
        }));
    }

    static Node Flag(float x, float y, float size) => AsOne(Box(x - size * .47f, y / 2 - 210, 26, y + 420 + size * .6f, 12, "#B98A5A", "#8C6239"), Pic("🏁", x, y, size));

    public Node V2()
    {
        var part = new C9_L04_V2();
        Node Who(string name, float x, float y, float width, float height, params IEnumerable<IPiece?> seen) =>
            Spot(name, x, y, width, height, AsOne(seen)).With(ClickedAnswers.Pressed(width, height)).Calls(part.buttonCallBack);
        (string Answer, Sprite Voice, string[] Lines, string Reply, Node Asks, Node Then)[] riddles =
        [
            ("blue whale", "🐋", ["I'm about twenty-five metres long.", "I eat very small animals."], "That's me! Sorry, you're wet now.",
                View(Place.Sea, 1, 0, 0,
                    Who("blue whale", 0, 110, 1260, 480, Whale(0, 90, 1400), Flat("water", 0, -320, 1960, 460, "#2F9BE8E8")),
                    Who("mouse", -700, -170, 340, 380, Friend("mouse", -765, Pose.Wave, .45f, -212), Pic("rubber-duck", -720, -220, 265)),
                    Who("snail", 700, -170, 340, 380, Stretched("🛟", 740, -230, 290, 118), Friend("snail", 740, Pose.Stand, .52f, -233))),
                View(Place.Beach, 1.3f, 0, 60,
                    Whale(300, 60, 1240), Near("swell", 200, -270, 1900), Oval(-540, -440, 640, 110, "#7FD0F5", "#5CB8E8"), Friend("panda", -540, Pose.Shrug, 1.1f, -430).Feels(Feeling.Surprised),
                    Pic("💦", -540, 350, 300).Comes(.2f))),
            ("ant", "🐜", ["I'm half a centimetre long.", "But I can carry a big leaf."], "Left, left, left! I have no time.",
                View(Place.Zoo, Mood.Day, 1.2f,
                    Who("giraffe", 650, 60, 440, 760, Pic("giraffe stands", 650, 50, 800)),
                    Who("cheetah", 210, -180, 380, 360, Pic("🐆", 210, -180, 400)),
                    Pic("huge leaf", -590, -322, 400),
                    Who("ant", -470, 0, 620, 620, Pic("🐜", -590, -385, 80), Enlarged(-430, 10, 760, Pic("🐜", 0, 0, 340).Shining()))),
                InTheGrass(Mood.Day, Friend("mouse", -210, Pose.Wave, .95f, 40).Feels(Feeling.Surprised), Pic("🥾", -60, -30, 820),
                    // Past a boot, which is as large as a ship to them.
                    AsOne(SideBySide(8, 250).Select(x => AsOne(Pic("🐜", x, -325, 170), Pic("huge leaf", x, -235, 210)))).At(600, 0).Moves(0, 0, .1f, 1.8f))),
            ("giraffe", "🦒", ["My neck is two metres long.", "I need a very long scarf."], "Hello down there!",
                View(Place.Snow, Mood.Day, 1.2f,
                    Who("mouse", -620, -240, 340, 340, Friend("🐁", -620, Pose.Stand, .9f, -400)),
                    // This one goes round her neck only once.
                    Who("giraffe", -60, 40, 520, 880, Pic("giraffe stands", -60, 40, 950), Scarf(54, 3, new(-155, -55), new(-145, -125), new(-160, -205)), Scarf(60, 5, new(-275, 0), new(-195, -70), new(-100, -15))),
                    Who("cheetah", 560, -200, 460, 440, Pic("🐆", 560, -200, 440))),
                View(Place.Snow, Mood.Day, 1.6f,
                    // It is long enough for both.
                    Pic("giraffe laughs", 330, 50, 980), Scarf(60, 15, new(300, -120), new(-180, -560), new(-500, -185)),
                    AsOne(Enumerable.Range(0, 5).Select(i => Scarf(52, 4, new(242, -110 + i * 44), new(325, -140 + i * 44), new(408, -110 + i * 44)))),
                    Friend("jun", -520, Pose.Wave, .9f, -430), Scarf(48, 4, new(-590, -182), new(-520, -212), new(-450, -182)))),
            ("cheetah", "🐆", ["My speed is a hundred kilometres an hour.", "After one minute I need a rest."], "Puff! Yes, it's me.",
                View(Place.Park, Mood.Evening, 1.2f,
                    // They are going to run a race.
                    Flag(-760, -60, 330),
                    Who("snail", -480, -240, 360, 360, Friend("snail", -480, Pose.Cheer, .7f, -400)),
                    Speed().At(-215, 20),
                    Who("cheetah", 70, -130, 620, 560, Pic("leopard bows", 70, -60, 800)),
                    Who("mouse", 640, -210, 380, 420, Friend("mouse", 640, Pose.RideABike, .7f, -410))),
                View(Place.Park, Mood.Evening, 1.5f,
                    Friend("🐆", 1000, Pose.Run, 1.9f, -400).Moves(300, -400, .1f, .6f).Does(Pose.Sleep, .8f), Pic("💨", 760, -130, 330).Comes(.6f),
                    Flag(-680, 60, 460), Friend("snail", -300, Pose.Cheer, .75f, -420).Moves(-560, -420, .8f, 3))),
            ("snail", "🐌", ["It takes me an hour to go a few metres.", "But I'm always at home."], "I'm coming … I'm coming …",
                View(Place.Hills, Mood.Night, 1.2f,
                    Who("giraffe", 600, 60, 460, 780, Pic("giraffe stands", 600, 90, 820)),
                    Who("mouse", 90, -230, 400, 400, Friend("🐁", 90, Pose.Stand, 1.2f, -410)),
                    // Her house has a door and a light.
                    Oval(-800, -400, 420, 26, "#FFFFFFA0"),
                    Who("snail", -480, -190, 520, 500, Friend("snail", -480, Pose.Stand, 1.6f, -410).FacingRight(), Pic("🚪", -505, -255, 150), Box(-580, -170, 66, 66, 10, "#FFE27A", "#FFC93C").Edged(9, "#6E4426"), Box(-580, -170, 7, 60, 0, "#6E4426"))),
                View(Place.Street, Mood.Night, 1.2f,
                    Pic("🚌", 480, 60, 850), Friend("bear", 30, Pose.Beckon, .85f, -300),
                    Oval(-840, -420, 400, 30, "#FFFFFFA0"), Friend("snail", -600, Pose.Stand, 1.7f, -430).FacingRight().Moves(-520, -430, .1f, 5))),
            ("mouse", "🐁", ["I'm nine centimetres long without my tail.", "My secret is in the cheese."], "Shh! Don't tell the cat.",
                View(Place.Kitchen, Mood.Night, 1.3f,
                    Who("cheetah", 540, 40, 560, 560, Pic("🐆", 570, -170, 760)),
                    Plank(0, -470, 2000, 330), Ruler(-360, -300, 34, 0, 12, 3),
                    // It has a door, as high as a mouse.
                    Pic("🧀", -700, -130, 400), Oval(-660, -215, 110, 140, "#C98A1E", "#8F5A12"),
                    Who("snail", 105, -150, 280, 360, Pic("🐌", 105, -185, 250)),
                    Who("mouse", -260, -120, 460, 400, Pic("🐁", -230, -105, 430))),
                View(Place.Kitchen, Mood.Night, 1.9f,
                    // There is a room in it.
                    Friend("🐈", -330, Pose.Sleep, 2.9f, -420), Pic("💤", -300, 400, 230),
                    Pic("🧀", 560, -120, 760), Oval(590, -180, 350, 350, "#C98A1E", "#8F5A12"), Friend("mouse", 590, Pose.Hush, .54f, -335).Shining())),
        ];
        part.contentGroupList =
        [
            .. riddles.Select(r => new C9_L04_V2_ContentGroup
            {
                Content = r.Lines,
                Delay = [.. r.Lines.Select(l => (float)l.Length / r.Lines.Sum(x => x.Length))],
                ContentClip = Spoken(string.Join(' ', r.Lines), r.Voice.Name),
                rightAnswer = r.Answer,
                rightString = r.Reply,
                rightClip = Spoken(r.Reply, r.Voice.Name),
            }),
        ];
        return On(Place.Garden, Scene(part,
            // In the end they all take a bow.
            View(Place.Garden, Mood.Evening, 1.2f, Pic("giraffe laughs", 60, 80, 900), Pic("🐆", 560, -150, 560), Friend("snail", -620, Pose.Cheer, .7f, -430), Friend("mouse", -340, Pose.Cheer, .7f, -430)),
            Group("Content", 0, 0, World.Width, World.Height, View(Place.Garden, Mood.Day, 1.5f, Friend("mei", 0, Pose.Hush, 1.5f, -430))),
            Later("Question", Group("", 0, 0, World.Width, World.Height, riddles.Select(r => Later(Group("question", 0, 0, World.Width, World.Height, r.Asks, Later("right", r.Then))))))));
    }
}
