/*
 * Two quizzes in which a bike is put together from the table Bike.Parts, which gives the place of
 * a part as a share of the bike's size. V3 fills a C3_L17_V3: a picture is dropped on a ring, and
 * the answer is "picture,place". V4 fills a C3_L17_V4: five told pages come first, then five
 * questions from OnTheBench that each want two things, with the answer "thing,thing". In both, the
 * answers are positions in arrays, so these arrays must be filled before the answers are made and
 * must keep their order afterwards.
 */
namespace Kestova.Camps;

// A bike is built under a tree, and another one on Pip's bench.
public sealed partial class C3_L17
{
    // It hangs from a branch, and its parts lie in the grass.
    public Node V3()
    {
        // The middle and the size of the frame. Rings, parts and ropes are reckoned from these, so
        // the bike can be moved as a whole; a part with an offset of .1 lies .1 * 780 = 78 from
        // the middle.
        const float size = 780, x = 70, y = 160;
        var part = new C3_L17_V3();
        (string Name, string Line)[] steps =
        [
            ("back wheel", "Let's build a bike! First the back wheel!"),
            ("wheel", "And now the front wheel!"),
            ("seat", "I want to sit down. Where is the seat?"),
            ("bell", "Ring, ring! Where is the bell?"),
            ("basket", "And where can I put my apples? Bring the basket!"),
        ];
        // The position here is the picture's number when it is dropped, and the answers below look
        // it up. There is one wheel for two questions, which works because a dropped picture goes
        // home again. The screw belongs to no question; the last line asks about it.
        Sprite[] pictures = ["🔔", "bike wheel", "🧺", Screw, "bike seat"];
        // Makes the ring for one step. The number of the step becomes slotIdx, which is the second
        // half of the answer.
        Node Slot((string Name, string) step, int i)
        {
            var (_, partX, partY, _) = Bike.Parts[step.Name];
            // The same ring waits for each of them.
            const float wide = 130;
            // Half the width as the radius makes a circle of the square.
            return Group($"place of {step.Name}", x + partX * size, y + partY * size, wide, wide, new Shape { Color = Color.White.Fade(.35f), Radius = wide / 2, Border = 8, BorderColor = Color.White }, new InventorySlot { slotIdx = i });
        }
        part.slotsList = [.. steps.Select(Slot)];
        // With the pictures above, the two wheels give "1,0" and "1,1", so the wheel is right only
        // in the place that is asked for, and the seat gives "4,2". A part whose picture isn't in
        // the array would get -1, which no dropped picture has.
        part.problems = [.. steps.Select((s, i) => Ask(s.Line, $"{Array.IndexOf(pictures, Bike.Parts[s.Name].Picture.Name)},{i}"))];
        var bike = Group("bike", x, y, size, size, Pic("bike frame", 0, 0, size));
        // The bike comes after the rings in the scene and so lies over them; it must not catch
        // what is meant for them.
        bike.Touchable = false;
        // In the order of the questions, not of the pictures: Fill shows itemsList[questionNum].
        // The parts sit in the bike from the start and wait to be shown.
        part.itemsList = [.. steps.Select(s => bike.Add(Later(Bike.PartOf(s.Name, size).With(new Springy()))))];
        // He rides it once round the park, and the screw is left.
        part.lastLine = "Ring, ring! Oh! Whose little screw is this?";
        part.lastClip = Spoken(part.lastLine, "fox surprised");
        // Off to the right by 1.9, back to the left edge in .01 while nobody sees it, then in
        // again until 3.2. That must stay below RideLasts, 3.4, or the last line begins during the
        // ride.
        part.ride = Later(View(Place.Park, Mood.Evening, 1.4f, 200, 60,
            Bike.Ridden("fox", -500, -110, 620).Moves(1400, -110, .2f, 1.7f).Moves(-1400, -110, 1.9f, .01f).Moves(-330, -110, 2, 1.2f),
            Friend("🐌", 760, Pose.Stand, .9f, -380).Looks(-8, 2),
            Pic(Screw, 430, -350, 110).Wobbles(20, 3).Wobbles(20, 3.8f)));
        // The order is the depth. The ride comes after all that belongs to the building, and as
        // workshop stays empty here, its page has to cover the rest by itself. The pictures in the
        // grass are 228 apart and 205 large, so they don't touch.
        return On(Place.Park, Scene(part,
            [
                new DragDropPart(),
                Landscape(Place.Park, 1.3f, -200, 60),
                Cord("#C9A26B", 12, new(x - 60, 480), new(x - 60, y + 25)),
                Cord("#C9A26B", 12, new(x + 165, 480), new(x + 165, y + 40)),
                Stroke("M -1300 30 C -600 -50 300 50 700 -20", 60, "#9A6A4C", "#6E4434").At(300, 490),
                Near("bough", 850, 440, 760).Mirrored(),
                .. part.slotsList,
                bike,
                Host(),
                Friend("pip", 830, Pose.Hold, .95f, -390, "🔧"),
                .. pictures.Select((p, i) => DropQuiz.Lying(p, i, -440 + i * 228, -285, 205)),
                part.ride,
                part.wrongSign = WrongSign(130),
            ]));
    }

    static Node Shed(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(Place.LivingRoom, zoom, x, y, with).Bare();

    /// <summary>
    /// Question numbers run through both halves: 0 to 4 are told, 5 to 9 are asked. Each told line
    /// needs its page in the same entry, since the page is found by the question's number.
    /// </summary>
    public Node V4()
    {
        (string Line, Node Page)[] told =
        [
            // It doesn't close any more.
            ("My red box is full of tools.", Shed(1.4f, 200, 60,
                Pic("🔧", -230, 90, 300).Turned(-50),
                Pic("🪛", 230, 90, 280).Turned(50),
                Pic("🔨", 80, 130, 280).Turned(10),
                Pic(Tools, 0, -170, 640),
                Friend("pip", -10, Pose.Jump, .8f, 100).Feels(Feeling.Effort),
                Friend("fox", 680, Pose.Push, 1.2f, -400).AtIt().Feels(Feeling.Effort).Moves(480, -400, .3f, .4f).Moves(560, -400, .9f, .3f).Moves(480, -400, 1.4f, .4f))),
            ("A little screw! Don't lose it.", Shed(1.7f, -300, 100,
                Friend("fox", 60, Pose.Crawl, 1.8f, -440).FacingRight().Feels(Feeling.Worried).Looks(8, 6),
                Pic(Screw, 235, 385, 130).Turned(30),
                Friend("🐁", 760, Pose.Laugh, .9f, -390).Looks(-8, -6))),
            ("The oil is for old, loud wheels.", Shed(1.6f, 300, 60,
                Friend("fox", -560, Pose.Ears, 1.4f, -450).Feels(Feeling.Surprised).Looks(8),
                Pic("bike wheel", 80, -100, 560).Turns(120, .1f, .6f).Turns(90, .7f, .2f).Turns(240, 1, .6f).Turns(210, 1.6f, .2f).Floating(),
                Pic("💥", -180, 210, 170).Wobbles(14, .2f).Wobbles(14, 1.1f),
                Pic("💥", 330, 250, 130).Wobbles(14, .6f).Wobbles(14, 1.5f),
                Pic(Oil, 640, -190, 470))),
            ("Oh! It isn't round. It looks like an eight!", Shed(1.5f, -200, 60,
                Friend("🐒", -420, Pose.Stand, 1.7f, -440).Feels(Feeling.Hungry).Looks(8, 0),
                Pic("broken wheel", 260, -110, 620),
                Make.Panel("card", 740, 60, 330, 420, Color.White, Make.Text("8", 330, 0, 0, 330, 420, Color.Red, weight: 800)))),
            ("And here is a new, round wheel.", Shed(1.4f, 100, 60,
                Pic("bike wheel", 60, -40, 700).Floating(),
                Friend("fox", -560, Pose.Fly, 1, -230).Floating().FacingRight().Feels(Feeling.Happy).Moves(-60, -170, .2f, 1),
                Friend("pip", 720, Pose.Clap, 1.1f, -400))),
        ];
        // told.Length is the number of the first question that asks, here 5. The problems below
        // and TurnsWithQuestions count from the same length, so a told page can be added without
        // changing a number.
        var part = new C3_L17_V4 { intersectionNo = told.Length, clipRight = Spoken("Thank you! That's right.") };
        // Called once and kept: the numbers, the answers and the panel must all speak of the same
        // nodes, and a second call would make new ones.
        var asked = OnTheBench();
        // The things of all questions in one row, four to a question, so those of the second are 4
        // to 7. Each passes its own number to ClickItem, which finds it here again.
        part.quizItemsList = [.. asked.SelectMany(a => a.Things).Select((thing, i) => thing.Calls(part.ClickItem, i))];
        // Finds the node itself, so it works only after quizItemsList is filled; before that it
        // would give -1. The first question becomes "0,1" and the last "16,17".
        int Number(Node thing) => Array.IndexOf(part.quizItemsList, thing);
        // The first two of each are asked for.
        part.problems = [.. told.Select(t => Ask(t.Line)), .. asked.Select(a => Ask(a.Line, $"{Number(a.Things[0])},{Number(a.Things[1])}"))];
        part.introItemsList = [.. told.Select(t => t.Page)];
        part.introItemsList.ShowOnly(0);
        part.introPanel = new Node("told") { With = { part.introItemsList } }.Fill();
        // First makes the first child belong to question 5. The sheds lie in turn at -150 and 150,
        // and the things come last so that the table, the bike and Pip don't cover them.
        part.quizPanel = Later(new Node("asked")
        {
            With =
            {
                new TurnsWithQuestions { First = told.Length },
                asked.Select((a, i) => Shed(1.35f, i % 2 * 300 - 150, 60,
                    Table(250, -400, 1180, 310), a.Bike, Host(holds: "🔧"), AsOne(a.Things))).Select(Later),
            },
        }.Fill());
        return On(Place.LivingRoom, Scene(part, part.introPanel, part.quizPanel, part.wrongSign = WrongSign(180))).Bare();
    }

    // The bike stands on the bench, and with every question there is more of it.
    static (string Line, Node Bike, Node[] Things)[] OnTheBench()
    {
        // x and top repeat the Table in V4: it stands at 250, and -400 + 310 = -90 is its upper
        // edge, where the tools land. The things to choose wait at low, in front of it.
        const float size = 760, x = 250, y = 185, low = -235, top = -90;
        static Vector2 At(string part) => new(x + Bike.Parts[part].X * size, y + Bike.Parts[part].Y * size);
        // Here and in Other, x is the thing's place in the row and hides the bike's x. The
        // function does gets the picture and gives it back with its moves.
        static Node Waits(string name, Sprite picture, float x, Func<Node, Node> does, params IEnumerable<IPiece?> with) => Playing(name, picture, x, low, 290, does, with);
        static Node Other(string name, Sprite picture, float x) => Waits(name, picture, x, thing => thing.Wobbles(12, 0));
        // It goes where it belongs, as large as it is there.
        static Node Part(string name, string place, float from) => Playing(name, from, low, 280, 280, Pic(Bike.Parts[place].Picture, from, low, 290),
            Pic(Bike.Parts[place].Picture, from, low, Bike.Parts[place].Size * size).Moves(At(place).X, At(place).Y, 0, .3f).Sounds("fx:pop", .3f));
        // It is clamped, so that it doesn't fall over.
        static Node Held(Node bike) => AsOne(Box(x - 20, y - 90, 24, 330, 10, "#8E97B5", "#5E6A86"), Box(x - 20, y - 250, 230, 30, 14, "#8E97B5", "#5E6A86"), bike);
        // Two questions show the bare frame, and each call makes a node of its own for its shed.
        static Node Frame() => Held(Pic("bike frame", x, y, size));
        // Four places, 360 apart for things 290 large. In the arrays the two right things come
        // first, but these letters decide where they lie, so the right places change from question
        // to question.
        const float a = -330, b = 30, c = 390, d = 750;
        // Each bike already has the parts found in the questions before it: the back wheel of the
        // second is on the bike of the third. Whoever changes a Part or the order has to change
        // the later Bike.Built lists too.
        return
        [
            ("Look at my bike! I need my tools and a screw.", Frame(),
            [
                Waits("tools", Tools, d, box => box, Pic("🔧", d, low, 260).Moves(x + 270, top + 50, .1f, .4f).Turns(45, .1f, .4f), Pic("🔨", d, low, 260).Moves(x + 470, top + 60, .2f, .4f).Turns(50, .2f, .4f)),
                Waits("screw", Screw, b, screw => screw.Moves(b - 110, top + 70, 0, .3f).Grows(.7f, 0, .3f).Turns(360, .3f, .8f)),
                Other("bell", "🔔", a), Other("oil", Oil, c),
            ]),
            ("One wheel is broken, and one is new. Find the two wheels.", Frame(),
            [
                Waits("broken wheel", "broken wheel", a, wheel => wheel.Turns(-500, .1f, 1.2f).Moves(-1300, low, .1f, 1.2f)),
                Part("new wheel", "back wheel", b),
                Other("broken chair", "broken-chair", d), Other("chair", "🪑", c),
            ]),
            ("I want to sit down! Find the seat and the oil.", Held(Bike.Built(x, y, size, "back wheel")),
            [
                Part("seat", "seat", b),
                Waits("oil", Oil, c, can => can.Moves(At("back wheel").X - 130, y + 110, 0, .3f).Turns(-20, .6f, .3f),
                    Pic("💧", At("back wheel").X, y + 60, 110).Comes(.9f).Moves(At("back wheel").X, At("back wheel").Y, 1, .3f)),
                Other("apple", "🍎", a), Other("broken wheel", "broken wheel", d),
            ]),
            ("Now the wheel at the front, and a bell. Ring, ring!", Held(Bike.Built(x, y, size, "back wheel", "seat")),
            [
                Part("wheel", "wheel", c),
                Part("bell", "bell", d),
                Other("oil", Oil, b), Other("screw", Screw, a),
            ]),
            ("Let's have a picnic! I need a basket and an apple.", Held(Bike.Built(x, y, size, "back wheel", "seat", "wheel", "bell")),
            [
                Part("basket", "basket", a),
                Waits("apple", "🍎", d, apple => apple.Grows(.4f, .3f, .5f).Moves(At("basket").X, At("basket").Y + 60, .3f, .5f)),
                Other("bucket", "🪣", c), Other("banana", "🍌", b),
            ]),
        ];
    }
}
