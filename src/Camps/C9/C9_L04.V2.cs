/*
 * Sets up a riddle quiz in which four animals stand in a row and one of them is heard. Four makes
 * the row of buttons for each riddle, and pressing one calls buttonCallBack of the C9_L04_V2 made
 * at the start of V2. The riddles array is the single source: its texts and clips fill
 * contentGroupList, its scenes fill "Question", and sectionNo joins them again while the quiz
 * runs. Scarf and Flag are drawing helpers that keep no state.
 */
namespace Kestova.Camps;

// Who says so? Three are there each time, somewhere else, and the right one does what it has told.
public sealed partial class C9_L04
{
    // Knitted in stripes. It hangs from one point to the other.
    internal static Node Scarf(float wide, int stripes, Vector2 from, Vector2 low, Vector2 to)
    {
        // Blends twice between the three points, so share 0 gives from, share 1 gives to, and the
        // middle is a quarter of each end plus half of low. For the long scarf in the snow that is
        // (-140, -356), well above its low point at -560.
        Vector2 At(float share) => Vector2.Lerp(Vector2.Lerp(from, low, share), Vector2.Lerp(low, to, share), share);
        // With 0 stripes nothing is drawn and nothing is divided; a negative number throws.
        return AsOne(Enumerable.Range(0, stripes).Select(i =>
        {
            // Shares are equal steps of the curve's parameter, not of its length, so stripes can
            // differ in length where the three points are unevenly spaced.
            var (start, end) = (At((float)i / stripes), At((i + 1f) / stripes));
            // Jun's scarf has 4 stripes from (-590, -182). The first ends at (-555, -193.25), so
            // along is (35, -11.25) and the middle lies at (-572.5, -187.6).
            var (middle, along) = ((start + end) / 2, end - start);
            // That stripe is 36.8 + 16 = 52.8 long and turned by -17.8 degrees. Atan2 also copes
            // with upright stripes and with scarves that run from right to left, where along.X is
            // zero or negative; its radians are made into degrees here.
            return Box(middle.X, middle.Y, along.Length() + 16, wide, 10, i % 2 == 0 ? "#E5648F" : "#8C6FD0", i % 2 == 0 ? "#C94A78" : "#6F53B5").Turned(MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
        }));
    }

    /// <summary>
    /// The pole stands .47 of the size to the left of the picture's centre, near its edge. For y 60
    /// and size 460 it is 756 high around -180, so it ends at 198, above the picture's centre.
    /// </summary>
    static Node Flag(float x, float y, float size) => AsOne(Box(x - size * .47f, y / 2 - 210, 26, y + 420 + size * .6f, 12, "#B98A5A", "#8C6239"), Pic("🏁", x, y, size));

    /// <summary>
    /// In each riddle the Answer must be one of the four names given to Four, letter for letter.
    /// The right animal changes its place from riddle to riddle, so the place gives nothing away.
    /// </summary>
    public Node V2()
    {
        // Four needs this part for its callbacks, so it comes first. Zip stops at the shorter
        // list, so an animal too many would vanish without an error. The giraffe is picked out by
        // its name and drawn at 640 instead of 470, but higher up: -80 - 320 is -400 and -160 -
        // 235 is -395, which keeps all feet nearly level.
        var part = new C9_L04_V2();
        // Who speaks isn't seen doing it: all are equally large, and stand beside each other.
        Node[] Four(params (string Name, Sprite Look)[] animals) => [.. animals.Zip(SideBySide(4, 455), (animal, x) =>
            Spot(animal.Name, x, -140, 440, 520, animal.Name == "giraffe" ? Pic(animal.Look, x, -80, 640) : Pic(animal.Look, x, -160, 470)).With(ClickedAnswers.Pressed(440, 520)).Calls(part.buttonCallBack))];
        (string Answer, Sprite Voice, string[] Lines, string Reply, Node Asks, Node Then)[] riddles =
        [
            ("blue whale", "🐋", ["I'm about twenty-five metres long.", "I eat very small animals."], "That's me! Sorry, you're wet now.",
                View(Place.UnderSea, 1.1f, 0, 20, Four(("shark", "🦈"), ("dolphin", "🐬"), ("blue whale", "🐋"), ("octopus", "🐙"))),
                View(Place.Beach, 1.3f, 0, 60,
                    Whale(300, 60, 1240), Near("swell", 200, -270, 1900), Oval(-540, -440, 640, 110, "#7FD0F5", "#5CB8E8"), Friend("panda", -540, Pose.Shrug, 1.1f, -430).Feels(Feeling.Surprised),
                    Pic("💦", -540, 350, 300).Comes(.2f))),
            ("ant", "🐜", ["I'm half a centimetre long.", "But I can carry a big leaf."], "Left, left, left! I have no time.",
                View(Place.Zoo, 1.1f, 0, 20, Four(("ant", "🐜"), ("giraffe", "giraffe stands"), ("snail", "🐌"), ("cheetah", "🐆"))),
                InTheGrass(Mood.Day, Friend("mouse", -210, Pose.Wave, .95f, 40).Feels(Feeling.Surprised), Pic("🥾", -60, -30, 820),
                    // Past a boot, which is as large as a ship to them.
                    AsOne(SideBySide(8, 250).Select(x => AsOne(Pic("🐜", x, -325, 170), Pic("huge leaf", x, -235, 210)))).At(600, 0).Moves(0, 0, .1f, 1.8f))),
            ("giraffe", "🦒", ["My neck is two metres long.", "I need a very long scarf."], "Hello down there!",
                View(Place.Snow, 1.1f, 0, 20, Four(("cheetah", "🐆"), ("penguin", "🐧"), ("mouse", "🐁"), ("giraffe", "giraffe stands"))),
                View(Place.Snow, Mood.Day, 1.6f,
                    // It is long enough for both.
                    Pic("giraffe laughs", 330, 50, 980), Scarf(60, 15, new(300, -120), new(-180, -560), new(-500, -185)),
                    AsOne(Enumerable.Range(0, 5).Select(i => Scarf(52, 4, new(242, -110 + i * 44), new(325, -140 + i * 44), new(408, -110 + i * 44)))),
                    Friend("jun", -520, Pose.Wave, .9f, -430), Scarf(48, 4, new(-590, -182), new(-520, -212), new(-450, -182)))),
            ("cheetah", "🐆", ["My speed is a hundred kilometres an hour.", "After one minute I need a rest."], "Puff! Yes, it's me.",
                View(Place.Park, Mood.Evening, 1.1f, 0, 20, Four(("snail", "🐌"), ("cheetah", "🐆"), ("penguin", "🐧"), ("elephant", "🐘"))),
                View(Place.Park, Mood.Evening, 1.5f,
                    Friend("🐆", 1000, Pose.Run, 1.9f, -400).Moves(300, -400, .1f, .6f).Does(Pose.Sleep, .8f), Pic("💨", 760, -130, 330).Comes(.6f),
                    Flag(-680, 60, 460), Friend("snail", -300, Pose.Cheer, .75f, -420).Moves(-560, -420, .8f, 3))),
            ("snail", "🐌", ["It takes me an hour to go a few metres.", "But I'm always at home."], "I'm coming … I'm coming …",
                View(Place.Hills, Mood.Night, 1.1f, 0, 20, Four(("mouse", "🐁"), ("penguin", "🐧"), ("snail", "🐌"), ("giraffe", "giraffe stands"))),
                View(Place.Street, Mood.Night, 1.2f,
                    Pic("🚌", 480, 60, 850), Friend("bear", 30, Pose.Beckon, .85f, -300),
                    Oval(-840, -420, 400, 30, "#FFFFFFA0"), Friend("snail", -600, Pose.Stand, 1.7f, -430).FacingRight().Moves(-520, -430, .1f, 5))),
            ("mouse", "🐁", ["I'm nine centimetres long without my tail.", "My secret is in the cheese."], "Shh! Don't tell the cat.",
                View(Place.Zoo, 1.1f, 0, 20, Four(("mouse", "🐁"), ("cheetah", "🐆"), ("ant", "🐜"), ("penguin", "🐧"))),
                View(Place.Kitchen, Mood.Night, 1.9f,
                    // There is a room in it.
                    Friend("🐈", -330, Pose.Sleep, 2.9f, -420), Pic("💤", -300, 400, 230),
                    Pic("🧀", 560, -120, 760), Oval(590, -180, 350, 350, "#C98A1E", "#8F5A12"), Friend("mouse", 590, Pose.Hush, .54f, -335).Shining())),
        ];
        // The lines are joined into one clip, so Delay has to say when each gives way to the next.
        // The whale's 34 and 25 letters give .58 and .42; the cast keeps these from becoming 0.
        // Lines and reply use the same voice name, so the answer sounds like the one who asked.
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
        // One "question" group is made for each riddle, in the array's order, because the script
        // shows the child whose index is sectionNo. Lacks complains when "Question" has fewer
        // children than there are content groups.
        return On(Place.Garden, Scene(part,
            // In the end they all take a bow.
            View(Place.Garden, Mood.Evening, 1.2f, Pic("giraffe laughs", 60, 80, 900), Pic("🐆", 560, -150, 560), Friend("snail", -620, Pose.Cheer, .7f, -430), Friend("mouse", -340, Pose.Cheer, .7f, -430)),
            Group("Content", 0, 0, World.Width, World.Height, View(Place.Garden, Mood.Day, 1.5f, Friend("mei", 0, Pose.Hush, 1.5f, -430))),
            Later("Question", Group("", 0, 0, World.Width, World.Height, riddles.Select(r => Later(Group("question", 0, 0, World.Width, World.Height, r.Asks, Later("right", r.Then))))))));
    }
}
