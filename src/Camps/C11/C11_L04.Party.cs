/*
 * Builds the pictures and lines for four sections of a lesson about sorting rubbish: a story, a
 * set of old things that get a new use, questions about bins, and a talk about a sock. Small
 * helpers make what comes back from picture to picture, such as the garden after the party, a bin
 * filled by colour or the mouse in the sock, so a change in one of them shows in several pictures.
 * The second and third sections hand their nodes to C11_L04_V2 and C11_L04_V4, which find them by
 * child order or by name. Order and names are therefore part of the behaviour here, not only of
 * the look.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox has sorted everything by colour, and Bear is brown.
public sealed partial class C11_L04
{
    /// <summary>After the party its lanterns are still alight.</summary>
    static Node Garden(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Garden, zoom, hour,
    [
        Cord("#6B4A5A", 8, Enumerable.Range(0, 13).Select(i => new Vector2(-1020 + i * 170, 470 - 50 * MathF.Sin(i % 4 * MathF.PI / 4)))),
        .. Enumerable.Range(0, 4).Select(i => Pic("🏮", -680 + i * 680, 360, 170)), .. with,
    ]);

    // Whatever has the colour of a bin lies in it.
    static readonly Dictionary<string, Sprite[]> byColour = new()
    {
        ["paper"] = [Dyed("🧦", "#3E8BEA"), Dyed("vinegar", "#4FA8F0"), "🫐"], ["food"] = ["old-boot", Dyed("vinegar", "#B5713C"), "🧸"],
        ["glass"] = ["🥬", Dyed("🧦", "#3DAE54"), "🐸"], ["metal"] = ["banana-skin", Dyed("vinegar", "#FFC93C"), "🌽"],
    };

    /// <summary>
    /// The places are worked out for three things: the middle one is higher, bigger and upright,
    /// and the outer two lean 10 degrees either way. With a size of 420 they lie at -100.8, 0 and
    /// 100.8 from the middle of the bin, and measure 151.2, 176.4 and 151.2. A fourth thing would
    /// lie at 201.6. The kind has to be a key of byColour, or the lookup throws.
    /// </summary>
    static Node SortedByFox(string kind, float x, float size) => Open(kind, x, size, byColour[kind].Select((thing, i) => In(thing, (i - 1) * size * .24f, size * (i == 1 ? .2f : .11f), size * (i == 1 ? .42f : .36f), (i - 1) * -10)));

    /// <summary>
    /// Five pictures in the evening show the sorting by colour, and seven at night show what was
    /// wrong with it. The clues build on each other: the empty pillow, nightcap and tufts beside a
    /// shut food bin with a 💤 come before the owl hears it snore, and Bear is seen in it after
    /// that. In the last picture Panda is listed between the lids and the fronts of two bins, so
    /// that he stands inside them. Both groups use the same size of 500 and the same shift of 450,
    /// and have to change together, or lids and fronts come apart.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "What a lovely party. And what a lot of rubbish!")],
            Garden(1.3f, Mood.Evening,
                Table(-20, -270, 620, 210, "#F49DB2"), Pic("🍰", -170, 20, 170), Pic("paper-crown", 20, 20, 170), Pic("🎈", 190, 150, 260).Floating(), Cord("#FFFFFFC0", 5, new(190, 60), new(170, -60)),
                Mess(10, -960, 960, -260, 150), Friend("bear", 560, Pose.SitOnTheGround, 1.55f, -370).Feels(Feeling.Asleep), Pic("🍕", 540, -130, 190).Floating().Turned(14), Pic("🥤", 790, -300, 190).Turned(80),
                Mess(6, -400, 960, -355, 200), Friend("owl", -590, Pose.Head, 1.8f, -480).Feels(Feeling.Surprised))),
        ([("fox", "I'll sort it! I'm the fastest!")],
            Garden(1.6f, Mood.Evening, Mess(4, 330, 960, -320, 210),
                In("🥤", -800, 60, 190, -40), In("🥫", -620, 250, 180, 30), In("banana-skin", -860, 300, 190, 60), In("📰", -560, -60, 200, 20),
                Friend("fox", 0, Pose.Run, 1.9f, Feet).FacingRight(), In("🎉", 90, -70, 230, -10), In(Bottle, 240, -20, 260, 24), In("old-boot", 170, -150, 230, -8))),
        ([("owl surprised", "Ready? That was only one minute!")],
            Garden(1.25f, Mood.Evening, SortedByFox("paper", -40, 420), SortedByFox("metal", 340, 420), SortedByFox("food", 720, 420),
                Friend("fox", 330, Pose.SitOnTheGround, 1.15f, -430).Feels(Feeling.Tired), Pic("💦", 560, 60, 150).Floating(), Friend("owl", -600, Pose.Hold, 1.85f, -500, "⏱️").Feels(Feeling.Surprised))),
        ([("fox proud", "Green things here, yellow things there. Isn't it beautiful?")],
            Garden(1.4f, Mood.Evening, SortedByFox("glass", -590, 640), SortedByFox("metal", 600, 640), Friend("fox", 10, Pose.Cheer, 1.45f, -420))),
        ([("owl surprised", "You sorted it by colour!")],
            View(Place.Garden, 1.9f, Mood.Evening, Friend("fox", 330, Pose.Cheer, 1.4f, -340).Feels(Feeling.Proud).Floating(), Friend("owl", -200, Pose.Mouth, 1.9f, -560).Feels(Feeling.Surprised).Floating(),
                Stretched(InABin, 0, 0, 1930, 1090), In("banana-skin", -560, -250, 400, -12), In("🌽", -120, -300, 400, 40), In(Dyed("🧦", "#FFC93C"), 320, -260, 420, 8), In(Dyed("vinegar", "#FFC93C"), 700, -160, 480, 24))),
        ([("fox shy", "How many mistakes are there?")],
            Garden(1.2f, Mood.Night, [.. new[] { "glass", "metal", "food" }.Select((kind, i) => SortedByFox(kind, -395 + i * 400, 440).At(-395 + i * 400, -350)),
                Friend("fox", -740, Pose.Shoulders, 1.25f, -430).Feels(Feeling.Shy), Friend("owl", 780, Pose.Count, 1.25f, -430)])),
        ([("owl", "Glass here, glass there! Glass goes with glass.")],
            Garden(1.5f, Mood.Night, [.. new[] { ("paper", "#4FA8F0"), ("food", "#B5713C"), ("metal", "#FFC93C") }.Select((bin, i) => Open(bin.Item1, -180 + i * 425, 470, In(Dyed("vinegar", bin.Item2), 0, 110, 330, 12 - i * 12))),
                Friend("owl", -640, Pose.Point, 1.6f, -440).FacingRight()])),
        // Whoever looks well sees it before she does.
        ([("rabbit worried", "Where's Bear? He was asleep on the grass.")],
            Garden(1.7f, Mood.Night, Glow(150, -250, 1200), Shut("food", 730, 330).At(730, -300), Pic("💤", 850, 80, 160).Floating(),
                Oval(170, -310, 760, 170, "#1F4A48A0"), Pic("tufts", -190, -300, 260).Floating(), Pic("tufts", 530, -310, 260).Floating(), Pic("pillow", -30, -250, 330), Pic("nightcap", 270, -300, 250), Friend("rabbit", -560, Pose.Shoulders, 1.35f, -420))),
        ([("owl", "Shh! The brown bin is snoring.")],
            Garden(1.6f, Mood.Night, Glow(330, -60, 1500), Group("bin", 340, Feet, 0, 0, [.. Front("food", 720), Flap("food", 720).At(0, 590).Turned(-3).Bobs(0, 50, .2f, .5f).Bobs(0, 50, 1.4f, .5f).Bobs(0, 50, 2.6f, .5f)]),
                Pic("💤", 740, 300, 290).Floating(), Friend("owl", -430, Pose.Hush, 1.8f, -470))),
        ([("bear tired", "Brown bear, brown bin! Fox sorted me.")],
            Garden(1.9f, Mood.Night, Glow(250, 60, 1500), Open("food", 270, 660, BearIn(660, Pose.WakeUp), In("old-boot", -220, 55, 200, 12), In("🧸", 215, 55, 200, -10)), Friend("fox", -560, Pose.Head, 1.5f, Feet).Feels(Feeling.Shy))),
        ([("owl surprised", "And where's Panda?")],
            View(Place.Garden, 2.1f, Mood.Night, Torchlight(-60, -70, 1000), Friend("owl", -420, Pose.Hold, 2.1f, -640, "🔦").Feels(Feeling.Surprised), Near("bush", 560, -290, 900), Near("roses", 800, -420, 700))),
        // He is black and white.
        ([("panda laughs", "Here! I'm black and white. It wasn't easy!")],
            Garden(1.5f, Mood.Night, Glow(220, 60, 1500),
                Group("bins", 0, Feet, 0, 0, AsOne(Lid("black", 500)), AsOne(Lid("white", 500)).At(450, 0)), Friend("panda", 225, Pose.Cheer, 1.1f, -105).Floating(),
                Group("fronts", 0, Feet, 0, 0, AsOne(Front("black", 500)), AsOne(Front("white", 500)).At(450, 0)),
                Friend("fox", -600, Pose.Shrug, 1.5f, Feet).Feels(Feeling.Shy))));

    // What was rubbish a moment ago already does something else.
    public Node V2()
    {
        // The last argument follows the zoom, so that a closer view is shifted further: 1.3 gives
        // 38, and 1.8 gives 68. Pictures that call Landscape themselves choose their own shift.
        static Node Land(Place place, float zoom, Mood hour = Mood.Day) => Landscape(new(place, hour), zoom, 0, 60 * zoom - 40);
        // A thick ring with a thin light line near its inner edge. The ring covers the radii from
        // .25 to .49 of the size, so a tyre of 400 reaches from 100 to 196. On the swing the tyre
        // of 440 has a radius of about 163 and a stroke of about 106. The half ring listed after
        // Jun repeats these two numbers to cover him from the front, so they have to follow if
        // that tyre changes its size.
        static Node Tyre(float x, float y, float size) => AsOne(
            Stroke(Drawn.Circle(0, 0, size * .37f), size * .24f, "#4A5062", "#2B3040").At(x, y), Stroke(Drawn.Circle(0, 0, size * .27f), size * .03f, "#8A92A8").At(x, y));
        // Used in both pictures of the jam pair, so that Bear is just as round and has the same
        // red moustache before and after.
        static Node Jam(Node bear) => bear.Round(.8f).WithMoustache("#D9304A");
        (string Who, string Line, Node[] Old, Node[] New)[] things =
        [
            ("mei", "Wait! This isn't rubbish. We can use it again!",
                [Land(Place.Kitchen, 1.6f, Mood.Evening), Glow(-300, 40, 1300), Open("food", 480, 700, In("banana-skin", -140, 60, 250, 10), In(Core, 100, 80, 260, -12)), Friend("mei", -300, Pose.Hold, 1.95f, -560, $"{Jar}/empty"), Pic("✨", 0, -150, 170).Floating()], []),
            ("jun", "This tyre can't go on a car any more. But it can fly!",
                [Land(Place.Street, 1.3f), Pic("🚗", -420, -170, 780), Friend("jun", 330, Pose.Push, 1.3f, Feet).AtIt().FacingRight(), Tyre(720, -190, 400)],
                [Land(Place.Garden, 1.4f), Near("bough", 420, 420, 1300), Group("swing", 120, 560, 0, 0,
                        Cord("#C99B5E", 15, new(-130, 0), new(-130, -430)), Cord("#C99B5E", 15, new(130, 0), new(130, -430)), Tyre(0, -610, 440), Friend("jun", 0, Pose.Sit, 1.1f, -760).Feels(Feeling.Laughs).Floating(),
                        Stroke($"M {Point(-163, 0)} A 163 163 0 0 0 {Point(163, 0)}", 106, "#3C4254", "#2B3040").At(0, -610)).Turned(-24).Turns(20, .8f, 1.3f).Turns(-20, 2.2f, 1.3f),
                    Friend("mei", 690, Pose.Cheer, 1.2f, Feet)]),
            ("mei", "The jam is in Bear now. And the jar is a lamp!",
                [Land(Place.Kitchen, 1.5f, Mood.Evening), Jam(Friend("bear", 60, Pose.Hold, 1.7f, -430, $"{Jar}/jam")).Feels(Feeling.Yummy)],
                [Landscape(new(Place.Garden, Mood.Night), 1.8f, 0, 70), Glow(60, -60, 1700), Friend("mei", -500, Pose.Clap, 1.5f, -430), Jam(Friend("bear", 560, Pose.SitOnTheGround, 1.6f, -420)).Feels(Feeling.Yummy), Glowing($"{Jar}/fireflies", 20, -110, 620)]),
            ("jun", "A big box, scissors, five minutes … and off to the moon!",
                [Land(Place.Room, 1.5f, Mood.Rain), Pic(Sheet, 320, -160, 640), Friend("jun", -380, Pose.Hold, 1.5f, Feet, "✂️")],
                [Landscape(new(Place.Space), 1.3f), Pic("🌕", 620, 250, 420).Floating(), AsOne(Pic("🔥", 0, -470, 300).Floating().Turned(180), Pic("cardboard-rocket", 0, 0, 860).Floating(), Pic("👦🏻", 0, -12, 200).Floating()).At(-180, 30).Turned(-24).Bobs(60, 60, .2f, .9f)]),
            ("mei", "It's too small for Dad now. But not for him!",
                [Land(Place.Bedroom, 1.5f), Friend("dad", 60, Pose.Hold, 1.3f, -440, "t-shirt-striped").Feels(Feeling.Sad)],
                [Land(Place.Garden, 1.5f), Plank(240, -150, 40, 620, "#B97B4B"), Plank(240, 20, 760, 40, "#B97B4B"), Pic("t-shirt-striped", 240, -60, 520).Floating(), Oval(240, 250, 270, 270, "#F6D9A0", "#E0B56E"), Oval(190, 270, 34, 44, "#3B2A33"), Oval(290, 270, 34, 44, "#3B2A33"),
                    Stroke("M -60 0 Q 0 50 60 0", 12, "#3B2A33").At(240, 220), Pic("farmer's hat", 240, 370, 560).Floating(), Pic("🍅", -40, -310, 190), Pic("🍅", 500, -310, 190), Pic("🍅", 690, -320, 170),
                    Friend("🐦‍⬛", 760, Pose.Fly, .8f, 120).Floating().Moves(1150, 420, .8f, 1.4f), Friend("mei", -520, Pose.Laugh, 1.5f, -430)]),
            ("jun", "The other boot is lost. This one gets a new job!",
                [Land(Place.Street, 1.7f, Mood.Rain), Friend("jun", -380, Pose.Shrug, 1.5f, -430), Pic("old-boot", 330, -170, 540)],
                [Land(Place.Garden, 1.8f), Near("bough", 330, 400, 1300), Cord("#C99B5E", 14, new(40, 470), new(-10, 240)), Cord("#C99B5E", 14, new(420, 470), new(400, 90)), Friend("🐦", 130, Pose.Stand, 1, 90).Floating().Feels(Feeling.Sings), Pic("old-boot", 250, -30, 680).Floating(), Pic("🎵", 520, 260, 190).Floating(),
                    Friend("jun", -500, Pose.Listen, 1.5f, -430)]),
            ("mei", "Use old news again: it keeps the sun off Grandpa.",
                [Land(Place.Park, 1.5f), Pic("☀️", 340, 330, 360).Floating(), Friend("grandpa", 120, Pose.Head, 1.4f, -430).Feels(Feeling.Tired), Friend("mei", -500, Pose.Hold, 1.3f, -430, "📰")],
                [Land(Place.Park, 1.6f), Pic("☀️", 720, 340, 330).Floating(), Friend("grandpa", 240, Pose.Wave, 1.2f, -440).Feels(Feeling.Proud).Behind(Pic("paper-hat", 0, 0, 0), -.5f, 1.25f), Friend("mei", -460, Pose.Clap, 1.4f, -430)]),
        ];
        // The first thing has no new picture, so the change starts with the second. C11_L04_V2
        // leaves out this many sections when it checks for two pictures and when it plans the swap
        // after three seconds. With 0 here, Mei's kitchen would give way to an empty picture.
        // Things without a new picture have to stay at the front of the list, and this number has
        // to count them.
        var part = new C11_L04_V2 { doubleStart = 1 };
        // The part uses the number of a line as the number of its section. Lines and pages both
        // come from the same array in the same order, which keeps them together.
        Tell(part, [.. things.Select(t => (t.Who, t.Line))]);
        return On(Place.Playground, Scene(part, things.Select((t, i) =>
        {
            // The order matters: C11_L04_V2 hides child 0 of the section and shows child 1. The
            // new picture is wrapped in Later, as it has to wait for that moment. The first page
            // gets a second child too, though an empty one.
            var page = Page(Place.Playground, Whole("old", t.Old), Later(Whole("new", t.New)));
            // The first page is there from the start, and the others wait for their turn.
            return i == 0 ? page : Later(page);
        })));

        // Puts a whole picture under one node, so that a single Hide or Show is enough for
        // everything in it.
        static Node Whole(string name, Node[] with) => new Node(name) { With = { with } }.Fill();
    }

    // Each bin eats, and each in its own way.
    public Node V4()
    {
        // A constant, because the static local functions below can't capture a variable. The step
        // between places in X is also 460, but is written there separately.
        const float size = 460;
        // Lays out one question: three bins and somebody with a thing in four places. The names in
        // bins are separated by commas without spaces, as they are compared with right as they
        // stand. If none of them equals right, no bin gets the happy ending.
        static Node Asks(Place place, Mood mood, string bins, int stands, string right, Node who, Node glad, IEnumerable<Node> acts)
        {
            // Four places around the middle: 0 to 3 give -690, -230, 230 and 690.
            float X(int i) => -690 + i * 460;
            // Callers leave x at 0, since it is set here, but the height that they chose is kept.
            var brings = who.At(X(stands), who.Position.Y);
            // The right bin is moved to the end of the list, after its neighbours, because false
            // sorts before true. The sort is stable and each x is worked out before it, so no bin
            // changes its place on the street.
            return View(place, 1.35f, mood, [brings, .. bins.Split(',').Select((name, i) =>
            {
                // Bins from the place of the person onwards move one place on. For
                // "metal,paper,glass" with stands at 1, metal takes place 0, Pip 1, paper 2 and
                // glass 3. With 3 nothing moves, and the person stands at the right end.
                var x = X(i < stands ? i : i + 1);
                // A function and not a variable, because a wrong bin needs this twice and each use
                // has to get nodes of its own.
                Node Waits() => AsOne(Shut(name, x, size), Eyes(size).At(x, Feet));
                // The spots are 430 wide at a step of 460, so neighbours don't overlap. Instead
                // has to point to the same brings node that the view holds, as the glad person
                // takes exactly that place. A wrong bin looks the same in both states.
                return Spot(name, x, Feet + 205, 430, 430, Waits(), name == right ? [new Instead { of = brings }, glad.At(X(stands), glad.Position.Y), AsOne(acts).At(x, Feet)] : [Waits()]);
            }).OrderBy(spot => spot.Name == right)]);
        }
        // Lid, contents and front are listed in this order, so that things stick out from between
        // the two. The contents are measured from .76 of the size, about 350 above the foot of the
        // bin. It stays at 0, because Asks moves it to its place, and it is an array, so that a
        // question can add more, such as a speech bubble.
        static Node[] Opened(string kind, params IEnumerable<IPiece?> inside) => [.. Lid(kind, size), Group("inside", 0, size * .76f, 0, 0, inside), .. Front(kind, size), Eyes(size, laughs: true)];
        // Four told pages present each kind of bin before five questions ask about them. A
        // question names its right bin twice, once for the part and once for Asks, and the two
        // have to agree. After a right touch C11_L04_V4 tells the answer first and then shows the
        // child "right", so the joke in the bin comes after the words. Wrong is the hint for the
        // other bins. The two figures of one person have to match in size and clothes, as with
        // Grandma's red shoes, or she seems to change.
        return new C11_L04_V4().AsksOnPages(
            [
                ("owl", "Letters and cardboard go in here.", View(Place.Street, 1.5f, Mood.Day,
                    Friend("owl", -430, Pose.Throw, 1.6f, -430, "empty hands").FacingRight(), Open("paper", 340, 700, In(Sheet, 130, 130, 380, -6), In("✉️", -150, 90, 280, 8), In("✉️", -420, 330, 260, -20).Moves(-130, 230, .3f, .7f)), Eyes(700).At(340, Feet))),
                ("owl", "Clink! This one likes bottles.", View(Place.Street, 1.8f, Mood.Evening,
                    Open("glass", 170, 740, In(Bottle, -190, 110, 330, 14), In($"{Jar}/empty", 20, 90, 290), In(Bottle, 210, 110, 330, -12)), Eyes(740, laughs: true).At(170, Feet), Pic("🎵", 720, 330, 220).Floating(), Friend("owl", -640, Pose.Listen, 1.5f, -440).FacingRight())),
                ("owl", "Worms love this one. They make earth.", View(Place.Garden, 1.8f, Mood.Day,
                    Open("food", -350, 680, In(Core, -170, 80, 270, 10), Friend("🪱", 60, Pose.Cheer, 1, -20).Floating(), Friend("🪱", 230, Pose.Wave, .8f, -10).Floating()), Eyes(680).At(-350, Feet),
                    Cut("M -330 0 Q -250 -150 -90 -190 Q 20 -230 130 -170 Q 280 -120 330 0 Z", 30, "#7A4E30", "#4E2F1C").At(420, -400), Pic("🌻", 400, 60, 560).Floating(), Friend("🪱", 640, Pose.Laugh, .9f, -330).Floating())),
                ("owl", "And this one sounds like a drum.", View(Place.Street, 1.6f, Mood.Evening,
                    Friend("owl", 0, Pose.Stand, 1.3f, -190).Floating().Feels(Feeling.Sings), Shut("metal", 0, 620).At(0, -420), Eyes(620, laughs: true).At(0, -420),
                    In("🥄", -400, 190, 330, 50).Turns(20, .1f, .2f).Turns(50, .3f, .2f).Turns(20, .8f, .2f).Turns(50, 1, .2f), In("🥄", 350, 190, 330, -130).Turns(-100, .4f, .2f).Turns(-130, .6f, .2f).Turns(-100, 1.1f, .2f),
                    Pic("🎵", -660, 250, 240).Floating(), Pic("🎶", 660, 230, 260).Floating())),
            ],
            // A worm has a new wig.
            new("Fox has eaten a banana. Which bin does the skin go in?", "food", Asks(Place.Street, Mood.Day, "food,metal,paper", 0, "food",
                Friend("fox", 0, Pose.Hold, 1.3f, Feet, "banana-skin").Feels(Feeling.Chews), Friend("fox", 0, Pose.Laugh, 1.3f, Feet),
                Opened("food", Friend("🪱", 0, Pose.Cheer, 1.25f, -50).Floating(), In("banana-skin", -40, 350, 230).Moves(-40, 275, .1f, .3f), In("💨", 250, 90, 180))),
                "Yes. You should put it in the food bin. What a lovely wig!") { Wrong = "It was food. Who likes old food?" },
            new("Which bin does an empty jam jar go in?", "glass", Asks(Place.Kitchen, Mood.Evening, "food,paper,glass", 3, "glass",
                Friend("rabbit", 0, Pose.Hold, 1.25f, Feet, $"{Jar}/empty"), Friend("rabbit", 0, Pose.Dance, 1.25f, Feet),
                Opened("glass", In($"{Jar}/empty", 0, 60, 260).Moves(0, 230, .1f, .4f), In("✨", -190, 260, 170), In("🎶", 200, 280, 180))),
                "Right. We recycle it, and it's a new jar.") { Wrong = "You can look through it. What's it made of?" },
            // It laughs at the jokes.
            new("Pip has read her old comic ten times. Which bin?", "paper", Asks(Place.Library, Mood.Day, "metal,paper,glass", 1, "paper",
                Friend("pip", 0, Pose.Hold, 1.4f, Feet, "comic"), Friend("pip", 0, Pose.Laugh, 1.4f, Feet),
                [.. Opened("paper", In("comic", 0, 130, 330).Wobbles(8, .2f).Wobbles(8, .9f)), Says("Ha ha!", 250, 690, 330)]),
                "Good. You should put it in the paper bin. It can read, too!") { Wrong = "It has pages. What are pages made of?" },
            new("Mum's soup came in a can. Which bin is for cans?", "metal", Asks(Place.Kitchen, Mood.Day, "paper,food,metal", 2, "metal",
                Friend("mum", 0, Pose.Hold, 1.15f, Feet, EmptyCan), Friend("mum", 0, Pose.Ears, 1.15f, Feet).Feels(Feeling.Laughs),
                [.. Front("metal", size), Eyes(size, laughs: true), In("💥", 0, 500, 360), In(EmptyCan, 0, 440, 240).Bobs(0, 60, .2f).Bobs(0, 60, .9f), Flap("metal", size).At(0, 500).Turned(14).Moves(0, 760, .1f, .5f)]),
                "Right! You should put cans in the metal bin. Boom!") { Wrong = "Knock on it. Ping! It isn't glass." },
            // It leaves in her old shoes.
            new("Grandma's new shoes came in a cardboard box. Which bin?", "paper", Asks(Place.Street, Mood.Night, "glass,food,paper", 0, "paper",
                Friend("grandma", 0, Pose.Hold, 1.2f, Feet, "open-box").Dressed(shoes: "#E8303A"), Friend("grandma", 0, Pose.Mouth, 1.2f, Feet).Dressed(shoes: "#E8303A").Feels(Feeling.Surprised),
                [.. Opened("paper"), AsOne(Cord("#4A3A4A", 20, new(-70, -90), new(-80, -210)), Cord("#4A3A4A", 20, new(70, -90), new(80, -210)), Pic("👞", -100, -225, 170).Floating(), Pic("👞", 70, -225, 170).Floating(), Pic("open-box", 0, 0, 380).Floating()).At(0, 650).Bobs(-40, 70, .2f, .4f).Bobs(40, 70, 1, .4f)]),
                "Yes, cardboard is thick paper. Stop! Those are Grandma's old shoes!") { Wrong = "Cardboard is paper, too." });
    }

    // It hangs from two hooks, and the moon looks in.
    static Node InTheSock(float zoom, Mood hour, Node mouse, params IEnumerable<IPiece?> with) => View(Place.Bedroom, zoom, hour,
    [
        Glow(240, 0, 1700), Box(70, 450, 34, 80, 14, "#B8C2D6", "#8796B5"), Box(520, 450, 34, 80, 14, "#B8C2D6", "#8796B5"), Cord("#8A5A3C", 13, new(70, 440), new(170, 190)), Cord("#8A5A3C", 13, new(520, 440), new(450, 190)),
        mouse.Floating(), Pic(Holed, 250, -60, 760).Floating(), Pic(Tail, -60, -210, 330).Floating().Turns(20, .2f, .4f).Turns(-12, .7f, .5f).Turns(14, 1.4f, .5f).Turns(0, 2, .4f), .. with,
    ]);

    /// <summary>
    /// The first picture has no line of its own, and the five after it have one each. InTheSock
    /// lists the mouse before the sock and the tail after it, so the body is behind the cloth while
    /// the tail hangs out in front. Sock and tail have fixed places there, so the three mice share
    /// 340 and -40 and the scale of 1.15. If one of them moves, it no longer fits its tail.
    /// </summary>
    public Node V5() => TalkInPictures(
        InTheSock(1.9f, Mood.Night, Friend("mouse", 340, Pose.Stand, 1.15f, -40).Feels(Feeling.Asleep), Pic("💤", 0, 330, 230).Floating()),
        ("mum", "This sock has a hole. It's rubbish.",
            View(Place.Bathroom, 1.6f, Mood.Day, Cord("#FFF6E0", 13, new(-1000, 440), new(350, 380), new(1000, 430)), Friend("mum", -480, Pose.Point, 1.8f, -560).FacingRight().Feels(Feeling.Worried),
                Pic(Holed, 330, 30, 840).Floating(), Box(330, 380, 36, 110, 8, "#E5A662", "#C98E5C"), Box(480, 380, 36, 110, 8, "#E5A662", "#C98E5C"))),
        ("mouse", "Stop! You should use it again!",
            View(Place.LivingRoom, 2.2f, Mood.Day, Pic(Holed, 510, 130, 620).Floating().Turned(172), Pic("🗑️", 470, -190, 700), Friend("mouse", -370, Pose.Refuse, 1.9f, -440).FacingRight().Feels(Feeling.Angry))),
        ("mum surprised", "A sock with a hole? What for?",
            View(Place.LivingRoom, 1.5f, Mood.Evening, Friend("mum", 60, Pose.Stand, 2.7f, -1150).Feels(Feeling.Surprised), Pic(SeeThrough, 275, 212, 800).Floating())),
        ("mouse content", "For my tail! Good night!",
            InTheSock(1.5f, Mood.Evening, Friend("mouse", 340, Pose.Wave, 1.15f, -40))),
        ("mum laughs", "Now I know what the hole is for. Tickle, tickle!",
            InTheSock(1.7f, Mood.Night, Friend("mouse", 340, Pose.Cheer, 1.15f, -40).Feels(Feeling.Laughs), Friend("mum", -640, Pose.Point, 1.6f, -500).FacingRight().Feels(Feeling.Laughs), Pic("🪶", -210, -120, 300).Floating().Turned(60).Wobbles(14, .2f).Wobbles(14, .9f).Wobbles(14, 1.6f))));
}
