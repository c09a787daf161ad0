/*
 * Builds three games about the bike and the night flight that ends the last of them. V3 has parts
 * dragged onto a hanging frame, V4 tells five pages and then asks for two objects at a time, and
 * V8 has objects found in a street, where they act on the bike. Each method creates its part
 * object, fills it with problems and nodes in matching order, and puts the same nodes into the
 * scene. Answers in V3 and V4 are list positions written as text, so reordering a list changes
 * what they mean. Balloon serves both V8 and OverTheTown.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A bike is built under a tree, Pip's tools hang on her wall, and balloons carry the bike away.
public sealed partial class C3_L17
{
    // It hangs from a branch, and its parts lie in the grass.
    public Node V3()
    {
        // The numbers in Bike.Parts are fractions of the bike's size. Slots, frame and the lower
        // ends of the cords are all worked out from these three values, so the bike can be moved
        // here in one place.
        const float size = 780, x = 70, y = 110;
        var part = new C3_L17_V3();
        (string Name, string Line)[] steps =
        [
            ("back wheel", "Let's build a bike! First the wheel at the back."),
            ("wheel", "Where is the wheel? It goes at the front."),
            ("seat", "I want to sit down. Where is the seat?"),
            ("bell", "Ring, ring! Where is the bell?"),
            ("basket", "And where can I put my apples? Bring the basket!"),
        ];
        // This is the order in which the things lie in the grass, from x -400 in steps of 205, and
        // not the order of the steps. One "bike wheel" has to serve both wheel steps. No step is
        // named for the 🔩, which the last line then speaks of.
        Sprite[] pictures = ["🔔", "bike wheel", "🧺", "🔩", "bike seat"];
        Node Slot((string Name, string) step, int i)
        {
            var (picture, partX, partY, partSize) = Bike.Parts[step.Name];
            // A small part still gets a place 150 wide to drop it on: a fraction of .1 would give
            // 78 and becomes 150. The shadow keeps the part's true size.
            var wide = Math.Max(partSize * size, 150);
            return Group($"place of {step.Name}", x + partX * size, y + partY * size, wide, wide, new Shape { Color = Color.Clear }, ShadowOf(picture, partSize * size).Floating(), new InventorySlot { slotIdx = i });
        }
        // Slots, problems and items are all made from steps in the same order, so one index means
        // the same step in all three.
        part.slotsList = [.. steps.Select(Slot)];
        // The answer is the picture's position, a comma and the slot's number. With 🔔 as its
        // picture, the bell at step 3 gives "0,3". A picture name missing from the list would give
        // -1, which matches nothing lying there.
        part.problems = [.. steps.Select((s, i) => Ask(s.Line, $"{Array.IndexOf(pictures, Bike.Parts[s.Name].Picture.Name)},{i}"))];
        // The bike comes after the slots in the scene and covers the same area, so it must not
        // take the touches meant for them.
        var bike = Group("bike", x, y, size, size, Pic("bike frame", 0, 0, size).Floating());
        bike.Touchable = false;
        // Parts are added inside the bike's group, so their positions count from its middle and
        // not from the scene's.
        part.itemsList = [.. steps.Select(s => bike.Add(Later(Bike.PartOf(s.Name, size).Floating().With(new Springy()))))];
        // He rides it once round the park, and the screw is left.
        part.lastLine = "Ring, ring! Oh! Whose little screw is this?";
        part.lastClip = Spoken(part.lastLine, "fox surprised");
        // The first run ends at 1.9 at x 1400; a jump of .01 then puts him at -1400, and from 2 he
        // rides in again from the left and stops at -330. Keep these times in step, or the jump
        // becomes visible or cuts the run short.
        part.ride = Later(View(new(Place.Park, Mood.Evening), 1.4f, 200, 60,
            Bike.Ridden("fox", -500, -110, 620).Moves(1400, -110, .2f, 1.7f).Moves(-1400, -110, 1.9f, .01f).Moves(-330, -110, 2, 1.2f),
            Friend("🐌", 760, Pose.Stand, .9f, -380).Looks(-8, 2),
            Pic("🔩", 400, -270, 280)));
        // The index given to Lying is the first number of a problem, just as slotIdx is the
        // second. The wrong sign is assigned and listed in one expression, so part and scene hold
        // the same node.
        return On(Place.Park, Scene(part,
            [
                new DragDropPart(),
                Landscape(new(Place.Park), 1.3f, -200, 60),
                Cord("#C9A26B", 12, new(x - 60, 480), new(x - 60, y + 25)),
                Cord("#C9A26B", 12, new(x + 165, 480), new(x + 165, y + 40)),
                Stroke("M -1300 30 C -600 -50 300 50 700 -20", 60, "#9A6A4C", "#6E4434").At(300, 490),
                Near("bough", 850, 440, 760).Mirrored(),
                .. part.slotsList,
                bike,
                Host(),
                Friend("pip", 770, Pose.Hold, 1.1f, -390, "🔧"),
                .. pictures.Select((p, i) => DropQuiz.Lying(p, i, -400 + i * 205, -285, 175)),
                part.ride,
                part.wrongSign = WrongSign(130),
            ]));
    }

    static Node Shed(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.LivingRoom), zoom, x, y, with).Bare();

    public Node V4()
    {
        (string Line, Node Page)[] told =
        [
            // It doesn't close any more.
            ("My red box is full of tools.", Shed(1.4f, 200, 60,
                Pic("🔧", -230, 90, 300).Turned(-50).Floating(),
                Pic("🪛", 230, 90, 280).Turned(50).Floating(),
                Pic("🔨", 80, 130, 280).Turned(10).Floating(),
                Pic("🧰", 0, -170, 640),
                Friend("pip", -10, Pose.Jump, .8f, 100).Feels(Feeling.Effort),
                Friend("fox", 680, Pose.Push, 1.2f, -400).AtIt().Feels(Feeling.Effort).Moves(480, -400, .3f, .4f).Moves(560, -400, .9f, .3f).Moves(480, -400, 1.4f, .4f))),
            ("A little screw! Don't lose it.", Shed(1.7f, -300, 100,
                Friend("fox", 60, Pose.Crawl, 1.8f, -440).FacingRight().Feels(Feeling.Worried).Looks(8, 6),
                Pic("🔩", 235, 385, 130).Turned(30).Floating(),
                Friend("🐁", 760, Pose.Laugh, .9f, -390).Looks(-8, -6))),
            ("The oil is for old, loud wheels.", Shed(1.6f, 300, 60,
                Friend("fox", -560, Pose.Ears, 1.4f, -450).Feels(Feeling.Surprised).Looks(8),
                Pic("bike wheel", 80, -100, 560).Turns(120, .1f, .6f).Turns(90, .7f, .2f).Turns(240, 1, .6f).Turns(210, 1.6f, .2f).Floating(),
                Pic("💥", -180, 210, 170).Floating().Wobbles(14, .2f).Wobbles(14, 1.1f),
                Pic("💥", 330, 250, 130).Floating().Wobbles(14, .6f).Wobbles(14, 1.5f),
                Pic("oil-can", 640, -190, 470))),
            ("Oh! It looks like a banana.", Shed(1.5f, -200, 60,
                Friend("🐒", -420, Pose.Stand, 1.7f, -440).Feels(Feeling.Hungry).Looks(8, 0),
                Pic("broken wheel", 260, -110, 620),
                Pic("🍌", 740, -260, 260))),
            ("And here is a new, round wheel.", Shed(1.4f, 100, 60,
                Pic("bike wheel", 60, -40, 700).Floating(),
                Friend("fox", -560, Pose.Fly, 1, -230).Floating().FacingRight().Feels(Feeling.Happy).Moves(-60, -170, .2f, 1),
                Friend("pip", 720, Pose.Clap, 1.1f, -400))),
        ];
        // They hang on the wall and stand on the bench.
        (Sprite Picture, float X, float Y, float Size, Func<Node, Node> Does)[] things =
        [
            ("🔩", -270, -85, 190, screw => screw.Turns(720, 0, 1)),
            ("🔔", 200, 260, 220, bell => bell.Wobbles(30, 0).Wobbles(30, .7f)),
            ("bike wheel", -130, 240, 340, wheel => wheel.Turns(-720, 0, 1.5f)),
            ("oil-can", 10, -40, 260, oil => oil.Moves(10, 60, 0, .4f).Turns(30, .3f, .4f)),
            ("bike seat", 490, 270, 230, seat => seat.Bobs(0, 60, 0).Bobs(0, 60, .7f)),
            ("🧰", 330, -30, 300, box => box.Bobs(0, 50, 0).Bobs(0, 50, .7f)),
            ("🧺", 640, -40, 260, basket => basket.Wobbles(14, 0).Wobbles(14, .7f)),
            ("broken wheel", 785, 235, 290, wheel => wheel.Moves(800, 30, 0, .4f).Turns(-50, .4f, .3f)),
        ];
        (string Line, string One, string Other)[] asked =
        [
            ("Squeak, squeak! I need my tools and the oil.", "🧰", "oil-can"),
            ("I want to fix it with a new wheel and a screw.", "bike wheel", "🔩"),
            ("Ring the bell, and sit down! Find the bell and the seat.", "🔔", "bike seat"),
            ("One wheel is broken, and one is new. Find the two wheels.", "broken wheel", "bike wheel"),
            ("Let's go shopping! I need the basket and the bell.", "🧺", "🔔"),
        ];
        // The told pages come first among the problems and have no answer. With five of them,
        // intersectionNo is 5, the index of the first problem that asks for something.
        var part = new C3_L17_V4 { intersectionNo = told.Length, clipRight = Spoken("Thank you! That's right.") };
        // Turns a picture name into its position in things, or -1 if it isn't there. The tools and
        // the oil become "5,3", and the two wheels "7,2".
        int Number(string thing) => Array.FindIndex(things, t => t.Picture.Name == thing);
        part.problems = [.. told.Select(t => Ask(t.Line)), .. asked.Select(a => Ask(a.Line, $"{Number(a.One)},{Number(a.Other)}"))];
        part.introItemsList = [.. told.Select(t => t.Page)];
        // Page i belongs to problem i, so the telling starts with just the first page on show.
        part.introItemsList.ShowOnly(0);
        part.introPanel = new Node("told") { With = { part.introItemsList } }.Fill();
        // The index handed to ClickItem is the same position that Number writes into the problems,
        // so a click can be compared with an answer.
        part.quizItemsList = [.. things.Select((t, i) => Playing(t.Picture.Name, t.Picture, t.X, t.Y, t.Size, t.Does).Calls(part.ClickItem, i))];
        part.quizPanel = Later(new Node("asked")
        {
            With =
            {
                Box(310, 245, 1270, 410, 30, "#F6DDB8", "#EBC795").Edged(14, "#B97F48"),
                Table(270, Ground, 1300, 190),
                part.quizItemsList,
                Host(holds: "🔧"),
            },
        }.Fill());
        return On(Place.LivingRoom, Scene(part, part.introPanel, part.quizPanel, part.wrongSign = WrongSign(180))).Bare();
    }

    static readonly Color[] balloons = ["#FF6B6B", "#FFC93C", "#5CC8F2", "#7BD36B", "#C58BF2"];

    static Node Balloon(int i, Vector2 tied)
    {
        // Five columns, 165 apart, in two rows: balloon 7 hangs at x 0, y 430. The places are made
        // for 0 to 9; balloon 10 would cover balloon 5.
        var at = new Vector2(-330 + i % 5 * 165, i < 5 ? 330 : 430);
        // Steps of three through five colours give 0, 3, 1, 4, 2, so a row shows each colour once
        // and neighbours differ. The group sits at 0, 0, which lets `tied` be given in the
        // coordinates of whatever holds the balloon.
        return Group($"balloon {i}", 0, 0, 0, 0, Cord("#FFFFFFC0", 5, at - new Vector2(0, 80), tied), Balloons.Full(balloons[i * 3 % 5], at.X, at.Y, 130));
    }

    // What is found does its work on the bike, and with each answer comes a balloon.
    public Node V8()
    {
        const float size = 660, x = 180, y = 70;
        // A static local function can't capture variables, and it reads x, y and size because they
        // are constants. Inside this method its name hides the On that V3 and V4 call with a
        // place.
        static (float X, float Y, float Size) On(string part) =>
            (x + Bike.Parts[part].X * size, y + Bike.Parts[part].Y * size, Bike.Parts[part].Size * size);
        var (wheel, seat, bell) = (On("wheel"), On("seat"), On("bell"));
        var part = new C3_L03_V8();
        // The number in With(answer:) counts answers: evening falls at 4, night at 7, and balloon
        // i comes at i + 1, so the ten questions bring all ten. The word beside each question must
        // be the name of a Playing entry. Three of the seven are asked for twice, so a new
        // question can reuse a thing. The wheel is drawn at wheel.Size from the start, and so fits
        // when it rolls to its place on the bike.
        return WithCounter(part.LooksFor(Place.Street,
            [
                .. new[] { (Mood.Day, 0), (Mood.Evening, 4), (Mood.Night, 7) }.Select(now => Landscape(new(Place.Street, now.Item1), 1.3f, 0, 60).With(answer: now.Item2)),
                .. Enumerable.Range(0, 10).Select(i => Balloon(i, new(x + 60, y + 30)).With(answer: i + 1)),
                Host(),
                Bike.Built(x, y, size, "back wheel", "basket"),
            ],
            [
                Playing("seat", "bike seat",
                    seat.X, seat.Y, seat.Size,
                    seat => seat,
                    Friend("mouse", seat.X, Pose.Sit, .5f, seat.Y + 10).Comes(.1f)),
                Playing("bell", "🔔",
                    bell.X, bell.Y + 45, 190,
                    bell => bell.Wobbles(30, 0),
                    Pic("🎶", bell.X + 120, bell.Y + 150, 150).Comes(.2f)),
                Playing("broken wheel", "broken wheel",
                    -450, -225, 250,
                    wheel => wheel.Leaves(.8f),
                    Pic("🔨", -330, -70, 170).Turns(60, 0, .3f).Turns(0, .3f, .2f).Turns(60, .5f, .3f),
                    Pic("bike wheel", -450, -225, 250).Comes(.8f)),
                Playing("tools", PictureOf("tools"),
                    -190, -270, 230,
                    box => box,
                    Pic("🔧", -190, -220, 140).Moves(-310, 20, 0, .4f).Turns(200, 0, .4f),
                    Pic("🪛", -190, -220, 140).Moves(-180, 70, .1f, .4f).Turns(160, .1f, .4f),
                    Pic("🔨", -190, -220, 140).Moves(-60, -10, .2f, .4f).Turns(-200, .2f, .4f)),
                Playing("screw", PictureOf("screw"),
                    90, -290, 205,
                    screw => screw.Moves(seat.X + 20, seat.Y - 90, 0, .5f).Turns(720, .5f, .8f)),
                Playing("wheel", "bike wheel",
                    800, -210, wheel.Size,
                    rolls => rolls.Turns(360, 0, .8f).Moves(wheel.X, wheel.Y, 0, .8f)),
                Playing("oil", PictureOf("oil"),
                    520, -275, 210,
                    oil => oil.Moves(-130, 130, 0, .5f).Turns(24, .4f, .3f),
                    Pic("💧", -26, 80, 80).Comes(.7f).Moves(-26, -70, .8f, .4f),
                    Pic("✨", -26, -70, 190).Comes(1.2f)),
            ],
            ("Oh no! It isn't round now.", "broken wheel"),
            ("It's round and new. Roll, roll, roll!", "wheel"),
            ("Turn it, and turn it again. It's small.", "screw"),
            ("Squeak, squeak! One drop, please.", "oil"),
            ("They live in a red box.", "tools"),
            ("I can't ride with it. Fix it, please!", "broken wheel"),
            ("w, w! Where is the new wheel?", "wheel"),
            ("Mouse is tired. Where can she sit?", "seat"),
            ("It holds the seat on the bike.", "screw"),
            ("Ring, ring! Here we come!", "bell")), part, OverTheTown()).Ends("pip", "Three, two, one! Oh! Here is a wheel!");
    }

    static Node OverTheTown()
    {
        var flight = new Vector2(-60, -40);
        // Balloons and bike share one group, so a single move of 3.5 carries them together from
        // the left to `flight`. The spare wheel stands outside that group and therefore stays
        // behind with Pip.
        return View(new(Place.Street, Mood.Night), 1.6f, 0, -160,
            Pic("soft light", 60, 160, 1500).Floating(),
            Pic("🌕", 60, 160, 760).Floating(),
            Group("flight", -900, -160, 0, 0,
                AsOne(Enumerable.Range(0, 10).Select(i => Balloon(i, new(60, 130)))).Sized(.8f).At(0, 110),
                Bike.Ridden("fox", 0, 0, 460, onOneWheel).Turned(8)).Moves(flight.X, flight.Y, 0, 3.5f),
            Pic("bike wheel", 600, -260, 260),
            Friend("pip", 770, Pose.Shrug, 1, -400).Feels(Feeling.Surprised).Looks(-8, -8));
    }
}
