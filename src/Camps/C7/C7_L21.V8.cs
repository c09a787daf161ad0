/*
 * Paints a dark sheet, a lorry and a taxi, builds nodes from them, and runs a game of ten
 * questions in a town without light. PaintLamps registers the pictures by name, and Taxi, Lorry
 * and Darkness look them up by the same names. In V8 several lists are matched by position: the
 * questions, one further person for each, and the spoken replies. The answers also decide who
 * stands in the lit windows of Town, so an inserted or moved question means the same change in the
 * other lists.
 */
namespace Kestova.Camps;

// The lights are out in the whole town. Whoever works at night has one for Pip.
public sealed partial class C7_L21
{
    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so the names are
    /// known by the time a page asks for them. For that the method must stay static, without
    /// parameters, and reachable within the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintLamps()
    {
        // Both colours are the same, so the square is even all over and can be stretched to any
        // shape without showing it.
        Sprite.Paint("lights out", 64, canvas => Drawn.Fill(canvas, "M 0 0 H 64 V 64 H 0 Z", "#080D3A", "#080D3A"));
        // Looks to the left, and its cab waits for a driver.
        Sprite.Paint("flour lorry", 1024, canvas =>
        {
            // Later shapes cover earlier ones, so the frame under the load comes first and the
            // wheels come last. The picture is 1024 wide and high, with y growing downwards,
            // unlike in the nodes.
            Drawn.Fill(canvas, "M 330 640 H 1000 V 770 H 330 Z", "#4B4F7A", "#2C2F52");
            Drawn.Fill(canvas, "M 390 190 H 968 Q 1010 190 1010 232 V 660 Q 1010 700 968 700 H 390 Q 356 700 356 660 V 232 Q 356 190 390 190 Z", "#FFE08A", "#F2A33C");
            // Follows the upper outline of the load but ends at 256, which leaves a lighter strip
            // 66 high along the roof.
            Drawn.Fill(canvas, "M 390 190 H 968 Q 1010 190 1010 232 V 256 H 356 V 232 Q 356 190 390 190 Z", "#FFF3C4", "#FFE08A");
            Drawn.Line(canvas, "M 420 640 H 950", "#E08A2C", 14);
            // The cab ends at 344 and the load starts at 356, so a gap of 12 parts them. Its
            // slanting front is on the left, which is why the lorry's beams on the pages point
            // that way.
            Drawn.Fill(canvas, "M 100 230 Q 110 190 160 190 H 316 Q 344 190 344 222 V 770 H 40 Q 14 770 14 740 V 590 Q 14 530 50 506 Z", "#FF7A6B", "#CF3F50");
            Drawn.Line(canvas, "M 126 214 Q 140 206 170 206 H 300", "#FFB5A6", 12);
            Drawn.Fill(canvas, "M 6 716 H 344 V 776 Q 344 790 330 790 H 26 Q 6 790 6 770 Z", "#E6ECF8", "#A5B2CE");
            Drawn.Line(canvas, "M 296 560 h 26", "#8E2438", 14);
            // A line only .1 long shows nothing but its thickness and so serves as a dot. The next
            // one is 68 thick on this 92, which leaves a white rim of 12 around the yellow lamp.
            Drawn.Line(canvas, "M 62 632 v .1", "#FFFFFF", 92);
            Drawn.Line(canvas, "M 62 632 v .1", "#FFD75E", 68);
            // One wheel is under the cab and two are under the load. Each is four dots from large
            // to small, and in another order the tyre would hide the hub.
            foreach (var x in new[] { 190, 560, 850 })
            {
                Drawn.Line(canvas, $"M {x} 778 v .1", "#23264A", 188);
                Drawn.Line(canvas, $"M {x} 772 v .1", "#3D4270", 150);
                Drawn.Line(canvas, $"M {x} 776 v .1", "#D5DDEF", 88);
                Drawn.Line(canvas, $"M {x} 776 v .1", "#8E9BC0", 34);
            }
            // The flour comes after the load's side, or it would be painted over.
            Drawn.Put(canvas, "flour", 530, 270, 320);
        });
        Sprite.Paint("yellow taxi", 1024, canvas =>
        {
            // The roof sign is drawn before the body. It reaches down to 236 and the roof begins
            // at 226, so the body hides its lower edge and no gap shows.
            Drawn.Fill(canvas, "M 470 150 H 640 Q 656 150 656 166 V 236 H 454 V 166 Q 454 150 470 150 Z", "#FFFFFF", "#DDE4F2");
            Drawn.Fill(canvas, "M 30 640 Q 30 530 150 516 L 262 500 L 330 270 Q 342 226 392 226 H 740 Q 786 226 804 264 L 900 500 Q 996 520 996 620 V 716 Q 996 744 966 744 H 60 Q 30 744 30 716 Z", "#FFDF5A", "#F2A324");
            Drawn.Line(canvas, "M 372 244 Q 384 238 400 238 H 736", "#FFF3B0", 10);
            // Only the rear window is painted. The front one is left to Taxi, which lays a window
            // with a driver in it over the body.
            Drawn.Fill(canvas, "M 620 270 H 732 Q 752 270 760 288 L 836 482 Q 840 496 826 496 H 620 Q 608 496 608 484 V 282 Q 608 270 620 270 Z", "#BFE4FF", "#7FB8EC");
            Drawn.Line(canvas, "M 590 520 V 716 M 640 560 h 44", "#C87F16", 10);
            // A band of checks in two rows: i % 2 * 28 is 0 or 28, so the squares take turns at
            // 590 and 618. The first starts at 150 and the last, with i = 17, at 150 + 714 = 864.
            foreach (var i in Enumerable.Range(0, 18)) Drawn.Fill(canvas, $"M {150 + i * 42} {590 + i % 2 * 28} h 42 v 28 h -42 Z", "#35395E", "#35395E");
            Drawn.Line(canvas, "M 74 620 v .1", "#FFFFFF", 80);
            Drawn.Line(canvas, "M 74 620 v .1", "#FFE9A3", 56);
            // The wheels are drawn after the body and the checks, since they overlap the lower
            // edge of the car.
            foreach (var x in new[] { 240, 790 })
            {
                Drawn.Line(canvas, $"M {x} 736 v .1", "#23264A", 188);
                Drawn.Line(canvas, $"M {x} 734 v .1", "#D5DDEF", 92);
                Drawn.Line(canvas, $"M {x} 734 v .1", "#8E9BC0", 34);
            }
        });
    }

    /// <summary>
    /// Here y is where the wheels stand, not the middle of the car. The tyres end at 736 + 94 = 830
    /// in the picture, which is 318 below its middle at 512, so the group is lifted by 318 times
    /// the size.
    /// </summary>
    static Node Taxi(float x, float size = 1, float y = Ground)
    {
        // The parts are placed from the middle of the picture, with y upwards. The word is at 43
        // and 318, which is 555 and 194 in the painting, the middle of the roof sign. The mask
        // cuts the driver off at the window's edge, and without it his body would hang over the
        // door.
        var taxi = Group("taxi", x, y + 318 * size, 1010, 690,
            Pic("yellow taxi", 0, 0, 1024).Floating(),
            Text("TAXI", 66, 43, 318, 220, color: "#35395E", weight: 800),
            Group("window", -57, 130, 226, 240, new Mask { Radius = 34 }, Box(0, 0, 240, 260, 0, "#FFF1C4", "#FFD27A"), Friend("👨🏻‍🦳", 0, Pose.Drive, .66f, -325)));
        // The whole group is scaled at once, so the numbers for the word and the window stay those
        // of the full size. Only the lift above has to reckon with the size itself.
        taxi.Scale = new(size);
        return taxi;
    }

    /// <summary>The flour lorry, its lights, and whoever drives it.</summary>
    static Node Lorry(float x, float size = 1, Node? drives = null, float y = Ground)
    {
        // Without a guest, null puts the lorry driver at the wheel. The cab window is cut at -302
        // and 135, which is 210 and 377 in the painting, inside the cab. The tyres end 360 below
        // the middle and the lift is 355, so they sink 5 below y at full size.
        var lorry = Group("lorry", x, y + 355 * size, 1010, 690,
            Pic("flour lorry", 0, 0, 1024).Floating(),
            Group("cab", -302, 135, 220, 250, new Mask { Radius = 30 }, Box(0, 0, 240, 260, 0, "#FFF1C4", "#FFD27A"), drives ?? Friend(DriverHead, 0, Pose.Drive, .74f, -285)));
        // Scales the driver, the window and the picture together, and a guest as well, so a
        // guest's size has to be given for the full-sized cab.
        lorry.Scale = new(size);
        return lorry;
    }

    /// <summary>
    /// Tints the soft light a warm orange. It is listed before the people on a page so that they
    /// stand in front of it.
    /// </summary>
    static Node Glow(float x, float y, float size) => Pic("soft light", x, y, size).Lit("#FFC36B");

    // Behind whoever may be chosen.
    static Node Darkness(float depth = .55f)
    {
        // The sheet has to cover a whole page. Pieces listed before it are dimmed and pieces after
        // it keep their full colours, so its place in a list matters as much as its depth.
        var dark = Stretched("lights out", 0, 0, 1960, 1120);
        // A greater depth makes a darker page: .3 dims a little, and .72 leaves not much to see of
        // the street.
        dark.Opacity = depth;
        return dark;
    }

    /// <summary>
    /// The questions are made first, then each gets a further person, and the spot of its answer
    /// gets a picture of the town. That picture takes the answers up to and including its own: for
    /// the third question baker, guard and lorry driver, so three of the ten windows are lit. First
    /// throws if no spot bears the answer's name.
    /// </summary>
    public Node V8()
    {
        // The darkness goes in before the people, so the choices stand out against a dim place.
        // The street is set in the evening under .72, just as in Town, so both show the same
        // street. Other places are set at night and need only .5.
        static QuestionPage Asks(string line, string answer, string wrong, Place place, float x, IEnumerable<IPiece?> there, Node then) =>
            new QuestionPage(line, answer, View(new(place, place == Place.Street ? Mood.Evening : Mood.Night), 1.25f, x, 50, [Darkness(place == Place.Street ? .72f : .5f), .. there])) { Wrong = wrong }.Then(then);
        // The pictures after an answer are at night but get no darkness by themselves, because
        // somebody has brought a light. A page that still wants some adds it first.
        static Node At(Place place, params IEnumerable<IPiece?> with) => Close(place, Mood.Night, with);

        // The order counts: the extra people and the replies below are matched to these by
        // position. The answer has to be a name known to Crew, the name of a spot on the page, and
        // the end of a picture's name, as Town asks for the shape of a and the answer.
        QuestionPage[] dark =
        [
            Asks("All the lights are out! Who has a hot, red oven?", "baker", "The oven is in the bakery. The baker has it!", Place.Street, -200,
                [Pip(-740, Pose.Beg, 1).Feels(Feeling.Scared), Chosen("pilot", -330), Chosen("baker", 180), Chosen("police officer", 700)],
                At(Place.Kitchen, Glow(-430, -80, 2000), Oven(-480, 800), Crew("baker", 180, Pose.Hold, 1.04f), Pip(700, Pose.Eat, 1.2f))),
            Asks("Who walks past the dinosaurs with a torch?", "guard", "The guard has the torch.", Place.Park, 0,
                [Chosen("nurse", -600), Chosen("guard", 0), Chosen("baker", 600)],
                At(Place.Museum, Darkness(.4f), Torchlight(-330, 20, 1150), Friend("🦕", 330, Pose.Stand, 1.4f), Pip(400, Pose.Cheer, .72f, -5).Meant(), Crew("guard", -480, Pose.Hold, 1.1f))),
            Asks("Who drives through the night with two big lights?", "lorry driver", "The lorry has two lights. Ask its driver!", Place.Street, 200,
                [Chosen("lorry driver", -560), Chosen("nurse", 60), Chosen("cleaner", 640)],
                At(Place.Street, Darkness(.35f), Torchlight(-20, -170, -1000), Lorry(430), Friend("🦔", -330, Pose.Walk, .9f), Pip(-720, Pose.Refuse, 1))),
            Asks("Who is happy when it's dark?", "astronomer", "The astronomer is! Now she sees more stars.", Place.Hills, 0,
                [Chosen("cleaner", -600), Chosen("nurse", -100), Chosen("astronomer", 560)],
                At(Place.Hills, AsOne(InRows(18, 6, 330, 190, 0, 250).Select((at, i) => Pic("⭐", at.X + i * 83 % 120, at.Y + i * 47 % 90, 60 + i * 37 % 90).Comes(.1f + i * .06f))),
                    Crew("astronomer", 220, Pose.Cheer, 1.35f), Pip(-330, Pose.PointUp, 1.2f))),
            Asks("The baby can't sleep in the dark. Who has its bottle?", "nurse", "The nurse looks after the baby.", Place.Bedroom, 0,
                [Chosen("firefighter", -600), Chosen("nurse", 0), Chosen("lorry driver", 600)],
                At(Place.Hospital, Glow(330, 100, 1900), Friend("👶🏻", -380, Pose.SleepInBed, 1.5f), AsNurse(250, Pose.Hush, 1.25f), Near("table lamp", 740, -60, 760), Near("table lamp lights", 740, -60, 760))),
            Asks("The street lamp is broken. Who has a ladder and a red hat?", "firefighter", "The firefighter has the long ladder.", Place.Street, -300,
                [Near("street lamp", -700, 30, 860).Lit("#5A5E8C"), Chosen("baker", -260), Chosen("firefighter", 240), Chosen("guard", 740)],
                At(Place.Street, Glow(-130, 300, 1900), Near("street lamp", -130, 20, 900), Near("street lamp lights", -130, 20, 900), Friend("👩🏻‍🚒", 130, Pose.Climb, .95f, -350), Pip(-560, Pose.Clap, 1.3f))),
            Asks("Who catches fish when we're asleep?", "fisherman", "The fisherman catches fish.", Place.Meadow, 0,
                [Chosen("police officer", -620), Chosen("astronomer", -100), Chosen("fisherman", 600)],
                At(Place.Beach, Glow(-560, 330, 1700), Near("lighthouse", -560, 60, 900), Torchlight(-540, 330, 1500, 4), Friend("grandpa", 430, Pose.Row, 1.15f, -360), Pip(-110, Pose.Row, .9f, -400))),
            Asks("Who cleans the school at night?", "cleaner", "The cleaner does that, with her broom.", Place.Classroom, 0,
                [Chosen("pilot", -600), Chosen("cleaner", 0), Chosen("nurse", 620)],
                View(Place.Classroom, Mood.Evening, 1.45f, 0, 60, Glow(0, 330, 1900), Crew("cleaner", -300, Pose.Hold, 1.35f), Pip(300, Pose.Sweep, 1.25f))),
            Asks("Who flies over the dark town?", "pilot", "The pilot flies the plane.", Place.Hills, 200,
                [Chosen("nurse", -600), Chosen("pilot", -20), Chosen("lorry driver", 600)],
                At(Place.Hills, AsOne(Torchlight(580, -20, 900), Pip(180, Pose.Cheer, .7f, 60).Meant(), Near("plane", 230, 0, 1000)).Moves(60, 90, .1f, 2), Friend("👨🏻‍✈️", -640, Pose.Run, .95f).FacingRight().Feels(Feeling.Worried))),
            Asks("No traffic lights! Who stops the cars?", "police officer", "The police officer stops them.", Place.Street, 300,
                [Chosen("police officer", -600), Chosen("baker", 0), Chosen("astronomer", 600)],
                At(Place.Street, Pic("🚗", 720, -140, 540), Pic(Dyed("🚗", "#57C568"), -700, -140, 540).Mirrored(), Crew("police officer", -170, Pose.Refuse, 1.15f), Pip(250, Pose.Walk, 1))),
        ];
        // The names are chosen so that none is on its page already: the first shows pilot, baker
        // and police officer, and gets the cleaner. Zip stops at the shorter list, so a question
        // added without a name here would go without one and raise no error.
        foreach (var (question, who) in dark.Zip(["cleaner", "lorry driver", "astronomer", "baker", "baker", "police officer", "pilot", "firefighter", "astronomer", "cleaner"])) question.Or(Chosen(who, 0));
        (string Voice, string Line)[] said =
        [
            ("grandpa", "Come in! It's warm here, and it's light."), ("mum", "Pip! Get down from that dinosaur!"), ("dad", "Stop! There's a hedgehog on the road."),
            ("grandma", "At last! Now I can see all the stars."), ("mum", "Shh. One little lamp is enough."),
            ("mum", "One new bulb, and it's shining again!"), ("grandpa", "The lighthouse is on. We can go home!"), ("mum", "Two brooms are faster than one."), ("dad", "Wait for me, Pip! I'm the pilot!"), ("dad", "Stop, cars! The chick is tired."),
        ];
        // With each of them one more window of the town is lit.
        foreach (var (i, question) in dark.Index()) question.Spots.First(spot => spot.Name == question.Answer)["found"].Add(AsOne(new OnceCounted(), Town([.. dark.Take(i + 1).Select(q => q.Answer)])));
        // Kept in one constant because the part needs it twice, as text and as Pip's speech, and
        // the two must say the same.
        const string thanks = "One more light is on!";
        // Each reply has one line and one clip made from it, in the voice of whoever says it. The
        // list runs alongside the questions, so the fourth reply, about the stars, belongs to the
        // astronomer.
        var part = new C7_L21_V8 { r_str = thanks, r_clip = Spoken(thanks, "pip"), replies = [.. said.Select(s => new Reply { lines = [s.Line], clips = [Spoken(s.Line, s.Voice)] })] };
        // The questions must be complete by now, with their extra people and their town pictures,
        // since the pages are handed over here.
        var scene = By(part, () => AskOnPages(Place.Night, "pip", dark));
        // Read only after the scene is made, because the pages are given to AskOnPages in the step
        // before and it is their parent that is wanted.
        part.img = dark[0].Page.Parent;
        // The closing picture goes in beside the counted scene: the guard and the baker hush while
        // Pip sleeps on the dough. Pip is listed after the dough so as to lie on top of it.
        return WithCounter(scene, part, At(Place.Kitchen,
            Glow(-560, -60, 2000), Oven(-680, 560), Worker(GuardHead, -330, Pose.Hush, 1.1f), Pic("dough", 170, -210, 860), Pip(170, Pose.Sleep, 1.15f, -30).Meant(), Worker(BakerHead, 770, Pose.Hush, .95f)))
            .Ends("owl", "Now it's light everywhere. And Pip? She's asleep!");

        // Who has a light looks out of the window.
        static Node Town(IReadOnlyList<string> lit) => View(Place.Street, Mood.Evening, 1.25f, 0, 50,
        [
            Darkness(.72f), Box(0, -10, 1760, 1000, 20, "#6E5A96", "#4A3D74"), Box(0, 470, 1860, 110, 30, "#3B2F5E"),
            .. InRows(10, 5, 345, 375, 0, 35).Select((at, i) => AsOne(
                Box(at.X, at.Y, 305, 350, 24, "#8D7BB5", "#6A5994"), i < lit.Count ? Box(at.X, at.Y, 269, 314, 14, "#FFF1C4", "#FFC96B") : Box(at.X, at.Y, 269, 314, 14, "#2A2450", "#211C42"),
                i < lit.Count ? Pic($"shape of a {lit[i]}", at.X, at.Y, 320) : null)),
        ]);
    }
}
