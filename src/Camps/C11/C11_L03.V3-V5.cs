/*
 * Builds the picture trees for three scenes: a family's storm at home, a walk in bad weather and a
 * storm school. Small static helpers make the pieces that come back, such as rooms, eyes, hats and
 * the car. V3 and V5 hand spoken pages and then questions to AsksOnPages, and a question's key has
 * to equal the name of one Spot in its view. V4 goes another way: its local Walk first measures
 * the spoken clips, then gives the start times to the callbacks that build the pieces, so pictures
 * follow speech. Where a question swaps a friend for another, the same node object must stand in
 * the view and in Instead.of.
 */
using static Kestova.Camps.Swallows;

namespace Kestova.Camps;

// The cloud is afraid of thunder, too, and comes in.
public sealed partial class C11_L03
{
    // What one sees through the panes of a large window.
    static Node Outdoors(float x, float y, params IEnumerable<IPiece?> seen) => AsOne(
        Box(x, y, 800, 620, 30, Color.White, "#E6D9C4"),
        Group("panes", x, y, 740, 560, new Mask { Radius = 16 }, Landscape(new(Place.Garden, Mood.Rain), .7f, 0, 0), AsOne(seen)),
        Box(x, y, 20, 560, 0, Color.White), Box(x, y - 330, 880, 46, 16, Color.White, "#DCCDB4"));

    /// <summary>
    /// The backdrop goes in first and the caller's pieces after it, so they lie in front. Its
    /// height follows the zoom by 60 * zoom - 40: zoom 1 gives 20, 1.5 gives 50 and 2 gives 80. The
    /// mood goes to the page and to the landscape, and both need the same one. With no pieces the
    /// room is simply empty, as on Jun's dark page.
    /// </summary>
    static Node Room(Mood mood, float zoom, params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, mood, [Landscape(new(Place.LivingRoom, mood), zoom, 0, 60 * zoom - 40), .. with]);

    /// <summary>
    /// The light stands between the backdrop and the caller's pieces, so friends are drawn over it.
    /// Its size stays 1500 whatever the zoom, since only the landscape is scaled.
    /// </summary>
    static Node Lit(float zoom, params IEnumerable<IPiece?> with) => Room(Mood.Night, zoom, [Pic("soft light", 0, 0, 1500), .. with]);

    /// <summary>
    /// x and y mark the middle between the two eyes, and size is the width of one white. At size 90
    /// the centres lie 54 to the left and right, which leaves a gap of 18 between the whites. Each
    /// white comes just before its pupil in the sequence, or it would cover it.
    /// </summary>
    static Node Eyes(float x, float y, float size) => AsOne(new[] { -1, 1 }.SelectMany(side => new[] { Oval(x + side * size * .6f, y, size, size * 1.2f, Color.White), Oval(x + side * size * .6f, y, size * .45f, size * .6f, Color.Ink) }));

    /// <summary>
    /// The hat is upside down, so the balls lie at its opening, above the centre. At size 560 they
    /// stand 56 apart but are about 95 wide, so they overlap into a heap. Odd ones sit about 45
    /// higher than even ones, which keeps the heap from being a straight row. All distances are
    /// shares of size, so the hat can be scaled freely.
    /// </summary>
    static Node HatOfHail(float x, float y, float size) => AsOne(Pic("🎩", x, y, size).Turned(180),
        AsOne(Enumerable.Range(0, 5).Select(i => Oval(x + (i - 2) * size * .1f, y + size * .38f + i % 2 * size * .08f, size * .17f, size * .17f, Color.White, "#C9DCF2"))));

    /// <summary>
    /// Makes a false hat for the hail question, as big and as high as the right one, so that only
    /// the filling differs. The thing is listed after the hat and sits 220 above the hat's centre,
    /// so it shows at the opening. The name must not be "hail", which is the key of the right
    /// answer.
    /// </summary>
    static Node HatWith(string name, Sprite thing) => Spot(name, 0, -130, 560, 560, AsOne(Pic("🎩", 0, -130, 560).Turned(180), Pic(thing, 0, 90, 230)));

    /// <summary>
    /// The oval reaches from -330 to 970 across and from -495 to -165 in height. Fox swims at -330,
    /// the middle of it, so his numbers in V5 have to change if the lake is moved. Put the lake
    /// before the swimmer in a list, or it hides him.
    /// </summary>
    static Node Lake() => Oval(320, -330, 1300, 330, "#7CCBFA", "#3D9BE6");

    /// <summary>Roof and windows are closed, and whoever drives it is behind them.</summary>
    static Node InACar(string? who, float x) => Group("car", x, -150, 0, 0,
        Cut("M -330 0 Q -290 -330 -190 -330 L 170 -330 Q 260 -330 330 0 Z", 40, "#FF5A5F", "#D9363F"),
        Group("pane", -10, 160, 480, 250, [new Mask { Radius = 50 }, Box(0, 0, 480, 250, 0, "#DDF3FF", "#A9D8F2"), who is null ? null : Friend(who, 0, Pose.Wave, 1.05f, -430).Feels(Feeling.Happy)]),
        Box(0, -70, 860, 230, 90, "#FF5A5F", "#C92C38"), Box(40, -20, 90, 22, 11, "#FFC9C9"),
        Oval(400, -50, 60, 80, "#FFF3B0", "#FFD84D"),
        AsOne(new[] { -250, 250 }.SelectMany(at => new[] { Oval(at, -170, 190, 190, "#3B4253", "#262C3A"), Oval(at, -170, 90, 90, "#E4EAF2", "#A9B4C9") })));

    /// <summary>
    /// Tells of the storm in seven pages and then asks four questions about it. The keys "torch",
    /// "hail", "soaked" and "puddle" are each the name of a Spot as well, so rename both together.
    /// </summary>
    public Node V3()
    {
        // These two are variables because the view and Instead.of must hold the very same node; a
        // second Friend call would make another one. Their replacements in the "torch" and
        // "puddle" spots repeat the x, the scale and Feet, so that nobody jumps aside when the
        // picture changes. Move one, and move the other with it.
        Node mum = Friend("mum", -640, Pose.Eyes, 1.15f, Feet), dad = Friend("dad", -660, Pose.Shrug, 1.1f, Feet).Feels(Feeling.Shy);
        // Dad as he looks before the answer. He shares x -60 and scale 1.35 with the dad who holds
        // the sock afterwards, and the water and the drops are placed around the same x.
        var wet = Friend("dad", -60, Pose.Shoulders, 1.35f, Feet).Feels(Feeling.Sad);
        // The scene is kept in a variable because the darkness and the eyes are still to be added
        // to it. The order of the pages matters for that: the third one is the dark room without
        // friends, and the eyes are counted to it by line.
        var scene = new C11_L03_V3().AsksOnPages(
            [
                ("mum", "It's raining cats and dogs. How nice to be inside!", Room(Mood.Evening, 1.3f,
                    Outdoors(330, 130, Cloud(60, 20, 430, "rains")),
                    Friend("mum", -560, Pose.Read, 1.25f, -380), Friend("mei", -60, Pose.SitOnTheGround, 1.1f, Feet).Feels(Feeling.Happy))),
                ("mei", "Flash … one, two, three … boom! One kilometre.", Room(Mood.Evening, 1.5f,
                    Outdoors(440, 120, Cloud(0, 40, 480, "storms")),
                    Friend("mei", -600, Pose.Count, 1.3f, Feet), Friend("jun", -170, Pose.Ears, 1.1f, Feet).Feels(Feeling.Scared), Flash())),
                ("jun", "Help! Who turned off the world?", Room(Mood.Night, 1)),
                ("mum", "The storm did. Here's a little sun.", Lit(1.4f,
                    Friend("mum", -60, Pose.Hold, 1.4f, Feet, "🔦"), Friend("jun", 560, Pose.Cheer, 1.15f, Feet), Friend("mei", -600, Pose.Clap, 1.15f, Feet))),
                ("dad", "I'm soaked! Even my socks are swimming.", Lit(1.6f,
                    Water(60, -390, 800), Friend("dad", 60, Pose.Shoulders, 1.4f, Feet).Feels(Feeling.Sad), Drops(60, 0, 250), Cloud(-520, 90, 560, "rains"), Friend("jun", 660, Pose.Laugh, 1.1f, Feet))),
                ("jun", "There's hail in it! May I put it into my juice?", Lit(1.8f,
                    Friend("jun", -130, Pose.Hold, 1.6f, Feet, HailHat).Feels(Feeling.Proud), Pic("🧃", 680, -170, 430))),
                ("dad", "And this puddle is … me.", Lit(1.5f,
                    Water(0, -380, 420).Grows(2.6f, .3f, 2.5f), Friend("dad", -30, Pose.Knees, 1.4f, Feet).Feels(Feeling.Shy), Friend("mum", 620, Pose.Hold, 1.2f, Feet, "towel"), Cloud(-600, 110, 430))),
            ],
            new QuestionPage("What did I need in the dark?", "torch", Lit(1.6f,
                mum,
                Other("sunglasses", "🕶️", -190, -230, 360),
                Spot("torch", 270, -150, 440, 440, Pic(TorchOff, 270, -150, 440), new Instead { of = mum }, Friend("mum", -640, Pose.Hold, 1.15f, Feet, "🔦").Feels(Feeling.Laughs), Pic("soft light", 300, 60, 1100), Cloud(270, 60, 560).Comes(.1f)),
                Other("juice", "🧃", 740, -200, 380)), "Yes, my little sun. And look who's come in!").Or("☂️"),
            new QuestionPage("Jun found ice in a hat. Which hat was it?", "hail", Lit(1.5f,
                Spot("hail", 60, -130, 560, 560, HatOfHail(60, -130, 560), Friend("jun", 60, Pose.Drink, 1.3f, Feet), Hailstones(60, 290))), "Right. It fell from the sky, and now it's in his juice.").Or(HatWith("apple", "🍎"), HatWith("fish", "🐠"), HatWith("leaves", "🍂")),
            new QuestionPage("He forgot his umbrella, and now he's soaked. Who is it?", "soaked", Lit(1.4f,
                Spot("mum", -600, -60, 400, 680, Friend("mum", -600, Pose.Hold, 1.15f, -380, "🪣")),
                Spot("soaked", -30, -40, 480, 720, AsOne(Water(-60, -390, 640), wet, Drops(-60, 0, 240)),
                    Water(-60, -390, 640), Friend("dad", -60, Pose.Hold, 1.35f, Feet, "🧦").Feels(Feeling.Surprised), Pic("🐠", -40, 0, 260).Comes(.4f).Moves(270, -270, .6f, .5f)),
                Spot("jun", 560, -100, 380, 600, Friend("jun", 560, Pose.Drink, 1.05f, -380))), "Soaked from head to toe! There was a fish in his sock.").Or(Spot("mei", 0, -40, 480, 720, AsOne(Water(0, -390, 600), Friend("mei", 0, Pose.Shoulders, 1.3f, Feet).Feels(Feeling.Sad), Drops(0, 0, 220)))),
            new QuestionPage("What did his wet shoes leave on the floor?", "puddle", Lit(2,
                dad,
                Other("sandwich", "🥪", -270, -240, 300),
                Spot("puddle", 260, -250, 400, 400, Pic(Puddle, 260, -250, 560),
                    Water(260, -350, 700), new Instead { of = dad }, Friend("dad", -660, Pose.Laugh, 1.1f, Feet), Pic("🐠", 260, -290, 230).Bobs(0, 60, .1f).Bobs(0, 60, .9f), Cloud(360, 250, 420).Comes(.4f)),
                Other("hat", "🎩", 790, -240, 300)), "Yes. The goldfish liked it, and the cloud did, too.").Or("🧦"));
        // Nothing but eyes is seen while the lights are out.
        scene.Add(new Shape { Color = "#0A1026E8", Touchable = false });
        // The lists go by line, counted from 0, so two empty ones stand for Mum and Mei and the
        // third falls on Jun's "Help!". An empty one follows for Mum's line with the torch. If a
        // page is put in before the dark one, another empty list is needed here. The eyes are
        // added after the dark shape, so that they lie over it.
        scene.Add(Shots.ByLine(0, [], [], [Eyes(-480, -30, 90), Eyes(60, 130, 110), Eyes(560, -60, 90)], []));
        return scene;
    }

    /// <summary>
    /// Joins three walks, through the street, the park and the hills, with a cloud that belongs to
    /// none of them. The times of the pieces come from the lengths of the spoken clips, so a
    /// changed line moves its pictures along with it.
    /// </summary>
    public Node V4()
    {
        // The 3 is the number of walks handed to Scene below; the waiting cloud isn't counted.
        // Change it when a walk is added or taken away.
        var part = new C11_L03_V4 { sence_count = 3 };
        // It is there before the others are.
        var waits = Cloud(0, 60, 620);
        // The cloud is listed last, after the walks, and it alone isn't wrapped in Later. Being
        // lowered, it needn't be first in the list to lie beneath them.
        waits.Lowered = true;
        // In the callbacks at[n] is the start of line n, counted from 0, so n must stay below the
        // number of lines in that walk. The swallows set off at at[1] * .8, before Owl speaks of
        // them: if his line starts at 3.05, they start at 2.44. The frogs come .08 apart from
        // at[2] on, the last of the twelve at at[2] + .88, and every third one waves, beginning
        // with the first. The cloud on the roof waits until 1.6, when they are all there.
        return On(Place.Street, Scene(part,
            Later(Walk(new(Place.Street), -560, -130,
                [
                    ("fox", "What's the weather going to be like, Owl?"),
                    ("owl", "The swallows are flying low. Take your coat!"),
                    ("fox", "I don't need one. I'm faster than the rain!"),
                ],
                at =>
                [
                    Friend("owl", -190, Pose.Stand, 1.2f).Does(Pose.PointUp, at[1]),
                    Friend("fox", 200, Pose.Stand, 1.25f).Does(Pose.Run, at[2]),
                    // It doesn't want to lose him.
                    Cloud(-900, 330, 360, "rains").Moves(-60, 360, at[2], 1.6f),
                ],
                at => [.. new[] { 520f, 740, 580 }.Select((x, i) => Pic(Swallow, x + 60, 230 - i * 190, 330).Moves(x, 130 - i * 190, at[1] * .8f, 2))])),
            Later(Walk(new(Place.Park, Mood.Rain), -330, 260,
                [
                    ("fox", "Here I'm dry. I'll wait."),
                    ("owl", "You shouldn't stand under a tree in a storm!"),
                    ("fox", "And next to that tall pole?"),
                    ("owl", "No! Lightning likes tall things."),
                ],
                at =>
                [
                    Friend("fox", -170, Pose.Stand, 1.2f).Does(Pose.Shoulders, at[0]).Does(Pose.Point, at[2]),
                    Friend("owl", 190, Pose.Shout, 1.15f).Does(Pose.Beckon, at[1]).Does(Pose.Shout, at[3]),
                ],
                at => [Pic("🌳", -480, 90, 900), Box(590, -130, 28, 480, 12, "#C9D6E6", "#93A6BF"), Cut("M 0 0 L 190 60 L 0 120 Z", 10, Color.Red).At(604, -20), Cloud(590, 330, 420, "storms")])),
            Later(Walk(new(Place.Hills, Mood.Rain), -640, -300,
                [("owl", "There's a shelter! Quick!"), ("fox", "Hello? Is there room for two?"), ("🐸", "Of course. There are only twelve of us!")],
                at =>
                [
                    Friend("owl", -190, Pose.Point, 1.15f),
                    Friend("fox", 170, Pose.Stand, 1.2f).Does(Pose.Ask, at[1]).Feels(Feeling.Surprised, at[2]),
                ],
                at =>
                [
                    Box(480, -130, 780, 460, 24, "#C98E5C", "#8A5A3C"),
                    Group("doorway", 480, -140, 640, 420, new Mask { Radius = 24 }, Box(0, 0, 640, 420, 0, "#3A2A22", "#5B4030"), Pic("bench", 0, -90, 460),
                        Eyes(-170, 60, 54).Leaves(at[2]), Eyes(150, 90, 40).Leaves(at[2]),
                        AsOne(InRows(12, 4, 155, 140, 0, -10).Select((p, i) => Pic(i % 3 == 0 ? "frog waves" : "frog sits", p.X, p.Y, 340).Comes(at[2] + i * .08f)))),
                    Cut("M -480 0 L 0 -260 L 480 0 Z", 40, "#F0625A", "#C23B44").At(480, 90),
                    // Somebody has found room on the roof.
                    Cloud(480, 380, 300).Comes(at[2] + 1.6f),
                ])),
            waits).Speaks("🐸", with: "zarir"));

        // They go on while they talk. What happens knows when each line begins.
        static Node Walk(Backdrop where, float from, float to, (string Who, string Line)[] lines, Func<float[], Node[]> walkers, Func<float[], Node[]> around)
        {
            // The frog's sign is no name of a voice, so it is changed into "zarir" here, just as
            // in Speaks above; keep the two the same. ToArray matters, because the clips are gone
            // through several times below, and a lazy query would call Spoken again on each pass.
            var clips = lines.Select(l => Spoken(l.Line, l.Who == "🐸" ? "zarir" : l.Who)).ToArray();
            // A line starts when all the clips before it are over, plus .05. Clips of 2, 3 and 4
            // give .05, 2.05 and 5.05, so the small delay doesn't add up from line to line.
            float[] at = [.. clips.Select((_, i) => clips.Take(i).Sum(c => c.Length) + .05f)];
            // Two empty groups of no size, which only mark the places where the walk begins and
            // ends.
            var (start, end) = (Group("start", from, 0, 0, 0), Group("end", to, 0, 0, 0));
            // The callback is run once and its array kept, since the friends changed in the loop
            // must be the ones that go into the group. Pieces without an Actor are left as they
            // are. Everyone is turned to the right, which suits walks whose "to" is greater than
            // "from", as it is in all three.
            var friends = walkers(at);
            foreach (var friend in friends)
                if (friend.Get<Actor>() is { } actor) (actor.IsCarried, actor.FacesRight) = (true, true);
            // The group begins where the start mark is, and the walkers' places count from its
            // centre. In the first walk Owl's -190 is therefore -750 in the scene at the start and
            // -320 at the end. What shouldn't move along belongs in "around".
            var roll = Group("walkers", from, 0, 0, 0, friends);
            // Texts and clips both come from "lines", so they have the same order and number. The
            // group has to reach the end mark after the sum of all clips, 9 for clips of 2, 3 and
            // 4, so the walk lasts as long as the talk.
            var way = new IntroWay
            {
                contentList = [.. lines.Select(l => l.Line)],
                audioList = clips,
                roll = roll,
                rollPos = [new() { _pos = start }, new() { _pos = end, _time = clips.Sum(c => c.Length) }],
            };
            // The order is from back to front: backdrop, things along the way, then the walkers,
            // who pass in front of them. The two marks are put into the same scene as the group,
            // so that their places and its own are measured alike.
            return Scene(way, [where, .. around(at), roll, start, end]);
        }
    }

    // The cloud goes to school, and shows everybody why one must listen.
    public Node V5()
    {
        // Both are shared by a view and an Instead, so each must be one single node. Bear's
        // replacement keeps his place and scale and only gains the helmet and a new pose, while
        // Rabbit's is the one sitting in the car.
        Node bear = Friend("bear", 60, Pose.Head, 1.3f, Feet).Feels(Feeling.Scared), rabbit = Friend("rabbit", -620, Pose.Shoulders, 1.05f, Feet).Feels(Feeling.Sad);
        // Six pages of lessons come first, then five questions about them. The car is first drawn
        // with null, which leaves the pane empty, and then with Rabbit inside. The answers given
        // to Or as Spots are built around x 0, not around a place in the view. The clock shows
        // 12:00 in the last question and 12:30 in the view given to Then, so half an hour has
        // passed; change the two together.
        return new C11_L03_V5().AsksOnPages(
            [
                ("owl", "Welcome to my storm school!", Page(Place.Classroom,
                    Friend("owl", -60, Pose.Clap, 1.35f), Friend("fox", -620, Pose.SitOnTheGround, 1.1f), Cloud(560, -130, 480), Pic("🎒", 700, -260, 230))),
                ("owl", "If you hear thunder, get out of the water.", View(Place.River, Mood.Night | Mood.Rain, 1.3f,
                    Cloud(-130, 250, 640, "storms"), Lake(), Friend("fox", 150, Pose.Swim, 1.3f, -330).Moves(420, -330, .8f, 2).Feels(Feeling.Scared), Flash(), Friend("owl", -560, Pose.Shout, 1.2f, Feet))),
                ("owl", "If you're in a car, stay there. It's a good shelter.", View(Place.Street, Mood.Rain, 1.4f,
                    InACar("owl", 160), Cloud(-600, 190, 480, "storms"))),
                ("owl", "If hail falls, protect your head.", View(Place.Playground, Mood.Rain, 1.6f,
                    Friend("owl", -160, Pose.Head, 1.5f, Feet, wears: "bike-helmet"), Cloud(560, 200, 520, "hails"), Hailstones(-160, 290))),
                ("owl", "You shouldn't fly a kite in a storm.", View(Place.Hills, Mood.Rain, 1.3f,
                    Cord("#FFFFFF", 7, new(-500, -80), new(300, 190)), Friend("owl", -560, Pose.Pull, 1.25f, Feet).AtIt(), Pic("🪁", 330, 230, 380), Cloud(700, 120, 430, "storms"))),
                ("owl", "After the last thunder, wait for half an hour.", View(Place.Classroom, Mood.Day, 1.4f,
                    Friend("owl", -600, Pose.Point, 1.2f, Feet), Clock(12, 30, 0, 110, 560), Cloud(640, -150, 460), Pic("💤", 720, 130, 170))),
            ],
            new QuestionPage("There's thunder. What must you get out of at once?", "lake", View(Place.River, Mood.Evening | Mood.Rain, 1.2f,
                Cloud(0, 340, 400, "storms"),
                Spot("lake", 250, -220, 820, 440, AsOne(Lake(), Friend("fox", 280, Pose.Swim, 1.3f, -330)), Lake(), Friend("fox", -250, Pose.Hold, 1.25f, Feet, "towel").Feels(Feeling.Happy), Pic("🐠", 400, -260, 260).Comes(.4f))), "Yes. Out, Fox!").Or(Spot("car", 0, -130, 860, 560, InACar("pip", 0)),
                Spot("house", 0, -80, 760, 600, AsOne(Pic("🏠", -60, -80, 620), Friend("rabbit", 290, Pose.Wave, .6f, -380)))),
            new QuestionPage("It has four wheels, and you're safe inside.", "car", View(Place.Street, Mood.Rain, 1.4f,
                rabbit, Cloud(480, 270, 420, "storms"),
                Spot("car", 0, -130, 860, 560, InACar(null, 0), new Instead { of = rabbit }, InACar("rabbit", 0), Pic("🎶", 330, 330, 220).Comes(.3f)),
                Other("tent", "⛺", 720, -210, 400)), "Right, and the radio is playing.").Or("🏠", "🚲"),
            new QuestionPage("It's hard, and ice balls bounce off it. What does Bear need?", "helmet", View(Place.Playground, Mood.Rain, 1.5f,
                bear,
                Other("scarf", "🧣", -560, -230, 360),
                Spot("helmet", 600, -210, 420, 360, Pic("bike-helmet", 600, -220, 420), new Instead { of = bear }, Friend("bear", 60, Pose.Cheer, 1.3f, Feet, wears: "bike-helmet"),
                    Hailstones(60, 300), Cloud(640, 160, 460).Comes(.2f))), "Plop, plop, plop! Nothing happened.").Or("🧢", "👒"),
            new QuestionPage("It flies on a long string. Leave it at home in a storm!", "kite", View(Place.Hills, Mood.Rain, 1.3f,
                Friend("bear", -600, Pose.Hold, 1.15f, Feet).Feels(Feeling.Worried),
                Other("ball", "⚽", -130, -240, 320),
                Spot("kite", 260, -200, 400, 400, Pic("🪁", 260, -200, 400), Cloud(300, 170, 560).Comes(.1f), Pic("🪁", 300, -130, 330).Turned(30)),
                Other("boots", Boots, 720, -230, 350)), "Right. The cloud will look after it.").Or("☂️"),
            new QuestionPage("It's quiet now. What tells me when half an hour is over?", "clock", View(Place.Hills, Mood.Day, 1.5f,
                Friend("owl", -620, Pose.Think, 1.15f, Feet),
                Other("book", "📖", -120, -230, 340),
                Spot("clock", 330, 30, 500, 500, Clock(12, 0, 330, 30, 480)),
                Other("torch", "🔦", 780, -230, 330)), "Yes, thirty minutes. Then we can play.").Or("🪁").Then(View(Place.Hills, Mood.Day, 1.3f,
                Clock(12, 30, -560, 110, 560), Rainbow(380, -400, 560), Cloud(380, 230, 330), Friend("owl", 130, Pose.Cheer, 1.1f, Feet), Friend("bear", 700, Pose.Catch, 1.15f, Feet))));
    }
}
