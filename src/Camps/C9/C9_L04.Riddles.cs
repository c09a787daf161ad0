/*
 * Builds a quiz of six spoken riddles in which the child presses the animal that is speaking. V2
 * writes each riddle as one tuple: answer, voice, lines, reply, the scene that asks and the scene
 * that follows. The words go into contentGroupList of a C9_L04_V2, and the scenes become the
 * children of "Question". While it runs, that script uses sectionNo to pick both the words and the
 * scene, so the two must stay in the same order. Scarf and Flag only draw things for these scenes.
 */
using System.Numerics;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who says so? Three are there each time, somewhere else, and the right one does what it has told.
public sealed partial class C9_L04
{
    // Knitted in stripes. It hangs from one point to the other.
    static Node Scarf(float wide, int stripes, Vector2 from, Vector2 low, Vector2 to)
    {
        // A quadratic Bézier curve: it starts at from, ends at to, and is only pulled towards low.
        // From (-990, 450) over (-495, 240) to (0, 450), its middle is at height 345, not 240, so
        // low must lie deeper than the scarf should hang.
        Vector2 At(float share) => Vector2.Lerp(Vector2.Lerp(from, low, share), Vector2.Lerp(low, to, share), share);
        return AsOne(Enumerable.Range(0, stripes).Select(i =>
        {
            // The cast keeps i / stripes from being a whole-number division, which would give 0
            // for each stripe. A stripe ends at the share where the next one starts, so no gap
            // opens along the curve.
            var (start, end) = (At((float)i / stripes), At((i + 1f) / stripes));
            var (middle, along) = ((start + end) / 2, end - start);
            // Each stripe is a straight box along its piece of the curve. The 16 extra make
            // neighbours overlap, which covers the wedge where they bend. The first of 15 stripes
            // across 990 runs (66, -26), so it is about 71 + 16 = 87 long and turned by about -22
            // degrees. An odd number of stripes begins and ends in the same colour.
            return Box(middle.X, middle.Y, along.Length() + 16, wide, 10, i % 2 == 0 ? "#E5648F" : "#8C6FD0", i % 2 == 0 ? "#C94A78" : "#6F53B5").Turned(MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
        }));
    }

    /// <summary>
    /// The pole's height follows from y and size, so that it reaches from -420 - .3 * size up to y
    /// + .3 * size. With y -60 and size 330 its centre is -240 and its height 558, from -519 to 39.
    /// A larger flag therefore stands deeper in the picture.
    /// </summary>
    static Node Flag(float x, float y, float size) => AsOne(Box(x - size * .47f, y / 2 - 210, 26, y + 420 + size * .6f, 12, "#B98A5A", "#8C6239"), Pic("🏁", x, y, size).Floating());

    /// <summary>
    /// All twelve scenes are built here at once; later they are only shown and hidden. To add a
    /// riddle, add one tuple: its words and its scenes are both taken from the array below.
    /// </summary>
    public Node V2()
    {
        // Must exist before the scenes, because each spot is tied to this very part's
        // buttonCallBack. Its contentGroupList is filled only after the riddles are written.
        var part = new C9_L04_V2();
        // One animal to press. Its name has to be spelled like the riddle's Answer when it is the
        // right one, as "blue whale" is. The spot and the pictures in seen each have their own
        // coordinates, so whoever moves an animal must change both. Width and height serve the
        // spot and its pressed look alike.
        Node Who(string name, float x, float y, float width, float height, params IEnumerable<IPiece?> seen) =>
            Spot(name, x, y, width, height, AsOne(seen)).With(ClickedAnswers.Pressed(width, height)).Calls(part.buttonCallBack);
        (string Answer, Sprite Voice, string[] Lines, string Reply, Node Asks, Node Then)[] riddles =
        [
            ("blue whale", "🐋", ["I'm about twenty-five metres long.", "I eat very small animals."], "That's me! Sorry, you're wet now.",
                View(new(Place.Sea), 1, 0, 0,
                    Who("blue whale", 0, 110, 1200, 440, Whale(0, 60, 1250), Flat("water", 0, -320, 1960, 460, "#2F9BE8E8")),
                    Who("mouse", -700, -170, 340, 380, Friend("mouse", -690, Pose.Wave, .65f, -210).Floating(), Pic("rubber-duck", -700, -200, 380).Floating()),
                    Who("snail", 700, -170, 340, 380, Stretched("🛟", 700, -210, 420, 170), Friend("snail", 700, Pose.Stand, .75f, -215).Floating())),
                View(new(Place.Beach), 1.3f, 0, 60,
                    Whale(300, 60, 1240), Near("swell", 200, -270, 1900), Oval(-540, -440, 640, 110, "#7FD0F5", "#5CB8E8"), Friend("panda", -540, Pose.Shrug, 1.1f, -430).Feels(Feeling.Surprised),
                    Pic("💦", -540, 350, 300).Floating().Comes(.2f))),
            ("ant", "🐜", ["I'm half a centimetre long.", "But I can carry a big leaf."], "Left, left, left! I have no time.",
                View(Place.Zoo, 1.2f, Mood.Day,
                    Who("giraffe", 650, 60, 440, 760, Pic("giraffe stands", 650, 50, 800)),
                    Who("cheetah", 210, -180, 380, 360, Pic("🐆", 210, -180, 400)),
                    // So near that she seems to be as large.
                    Pic("huge leaf", -480, -250, 1050).Floating(), Who("ant", -470, 30, 520, 480, Pic("🐜", -470, 30, 560).Floating())),
                InTheGrass(Mood.Day, Friend("jun", 60, Pose.Stand, 2.2f, -690).Feels(Feeling.Surprised).Meant(),
                    AsOne(SideBySide(5, 350).Select(x => AsOne(Pic("🐜", x, -285, 230).Floating(), Pic("huge leaf", x, -165, 270).Floating()))).At(600, 0).Moves(0, 0, .1f, 1.8f))),
            ("giraffe", "🦒", ["My neck is two metres long.", "I need a very long scarf."], "Hello down there!",
                View(Place.Snow, 1.2f, Mood.Day,
                    // It hangs from one side to the other.
                    AsOne(new[] { -990, 0 }.Select(x => Scarf(86, 15, new(x, 450), new(x + 495, 240), new(x + 990, 450)))),
                    Who("mouse", -620, -240, 340, 340, Friend("🐁", -620, Pose.Stand, .9f, -400)),
                    Who("giraffe", -60, 40, 520, 880, Pic("giraffe stands", -60, 40, 950)),
                    Who("cheetah", 560, -170, 520, 480, Pic("🐆", 560, -170, 540))),
                View(Place.Snow, 1.6f, Mood.Day,
                    Pic("giraffe bows", 330, 270, 1900).Floating(), Scarf(110, 7, new(150, -60), new(230, -180), new(220, -330)), Scarf(130, 7, new(222, 45), new(160, -130), new(0, -190)),
                    Friend("jun", -680, Pose.Wave, .8f, -430))),
            ("cheetah", "🐆", ["My speed is a hundred kilometres an hour.", "After one minute I need a rest."], "Puff! Yes, it's me.",
                View(Place.Park, 1.2f, Mood.Evening,
                    // They are going to run a race.
                    Flag(-760, -60, 330),
                    Who("snail", -480, -200, 420, 420, Friend("snail", -480, Pose.Cheer, 1.1f, -400)),
                    Who("cheetah", 70, -130, 620, 560, Pic("leopard bows", 70, -60, 800)),
                    Who("mouse", 640, -130, 460, 580, Friend("mouse", 640, Pose.RideABike, 1.1f, -410))),
                View(Place.Park, 1.5f, Mood.Evening,
                    Friend("🐆", 1000, Pose.Run, 1.9f, -400).Moves(300, -400, .1f, .6f).Does(Pose.Sleep, .8f), Pic("💨", 760, -130, 330).Floating().Comes(.6f),
                    Flag(-680, 60, 460), Friend("snail", -260, Pose.Cheer, 1.1f, -420).Moves(-560, -420, .8f, 3))),
            ("snail", "🐌", ["It takes me an hour to go a few metres.", "But I'm always at home."], "I'm coming … I'm coming …",
                View(Place.Hills, 1.2f, Mood.Night,
                    // Not everybody fits into a house.
                    Who("giraffe", -20, 70, 620, 860, Pic("giraffe laughs", 30, 70, 950).Floating(), Near("cottage", -20, -120, 680)),
                    Who("mouse", -650, -230, 380, 380, Friend("🐁", -650, Pose.Stand, 1, -410)),
                    Who("snail", 620, -220, 420, 400, Pic("🐌", 620, -220, 420))),
                View(Place.Street, 1.2f, Mood.Night,
                    Pic("🚌", 260, 0, 1150), Friend("bear", -330, Pose.Beckon, 1.1f, -380), Pic("💤", 520, 400, 230).Floating(),
                    Friend("snail", -800, Pose.Stand, .9f, -430).FacingRight().Moves(-700, -430, .1f, 5))),
            ("mouse", "🐁", ["I'm nine centimetres long without my tail.", "My secret is in the cheese."], "Shh! Don't tell the cat.",
                View(Place.Kitchen, 1.3f, Mood.Night,
                    Who("cheetah", 540, 40, 560, 560, Pic("🐆", 540, -170, 800)),
                    Plank(0, -470, 2000, 330), Pic("🧀", 50, -215, 230).Floating(),
                    Who("snail", -700, -120, 380, 400, Friend("snail", -700, Pose.Stand, .9f, -310).Floating()),
                    Who("mouse", -260, -120, 420, 400, Pic("🐁", -260, -115, 430).Floating())),
                View(Place.Kitchen, 1.9f, Mood.Night,
                    // There is a room in it.
                    Pic("🧀", 330, 0, 1050), Oval(370, -80, 470, 470, "#C98A1E", "#8F5A12"), Friend("mouse", 370, Pose.Hush, .72f, -290).Floating().Shining(),
                    Friend("🐈", -480, Pose.Sleep, 2, -420), Pic("💤", -420, 300, 230).Floating())),
        ];
        // A line's share is its letters divided by those of all lines: the mouse's lines have 42
        // and 27, so they get .61 and .39 of the clip. IPlayContent shows each line for that share
        // of the clip's length and allows clicks only after the last. Lacks reports a group whose
        // Delay and Content differ in number.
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
        // C9_L04_V2 finds "Question" and "right" by name and passes over a missing one without an
        // exception, so a changed name here must be changed there too. "right" lies inside its
        // question, after the asking scene, and Praise shows it before the reply is heard.
        return On(Place.Garden, Scene(part,
            // In the end they all take a bow.
            View(Place.Garden, 1.2f, Mood.Evening, Pic("giraffe laughs", 60, 80, 900), Pic("🐆", 520, -170, 480), Friend("snail", -660, Pose.Cheer, 1.3f, -430), Friend("mouse", -290, Pose.Cheer, .9f, -430)),
            Group("Content", 0, 0, World.Width, World.Height, View(Place.Garden, 1.5f, Mood.Day, Friend("mei", 0, Pose.Hush, 1.5f, -430))),
            Later("Question", Group("", 0, 0, World.Width, World.Height, riddles.Select(r => Later(Group("question", 0, 0, World.Width, World.Height, r.Asks, Later("right", r.Then))))))));
    }
}
