/*
 * Teaches "increase" and "decrease" with a machine whose reading goes up or down, first as a robot
 * with a number and then as a set of gauges. V5 describes every question in one row: the line, the
 * direction, the gauge, the picture before and the picture after. From these rows it fills the
 * part's problems and questionIdentifier and the two layers of pictures, so their indexes agree.
 * Machine builds the gauges and gives their moving pieces to a C12_L03_V5_tutorial component, and
 * Scales draws the same robot as a weighing machine. The pages leave room around x 470, where the
 * machine stands.
 */
namespace Kestova.Camps;

// A robot shows how a number rises and falls. Then everything has something to read of its own: a bike, a pot, a price.
public sealed partial class C12_L03
{
    /// <summary>A robot with a number on its chest, or what stands in each place and shows what is asked about.</summary>
    static Node Machine(bool isWhole, bool isShown)
    {
        // Starts without text; the label is handed to the component below as its number, in the
        // simple machine and in the whole one alike.
        var shown = Text("", 210, 0, 0, 360, weight: 800);
        // Its position is the centre of the dial at 0, -30, the same as that of the two discs, so
        // dial and needle have to be moved together.
        var needle = Group("needle", 0, -30, 24, 130, new Shape { Color = Color.Red, Radius = 12 });
        // Puts the turning point at the middle of the lower end. With a pivot in its own middle
        // the needle would spin like a propeller instead of sweeping round the dial.
        needle.Pivot = new(.5f, 0);
        // Begins with the picture that is also first in debtImg below, so the note agrees with the
        // list before anything has moved.
        var debt = Pic("debt $5", 0, 0, 420);
        // It shows fifty degrees, and grows to a hundred or shrinks to none.
        var level = new Node("level") { Position = new(0, -335), Pivot = new(.5f, 0), Size = new(26, 330), With = { new Shape { Color = Color.Red, Radius = 12 } } };
        // The labels stand 66 apart for 20 degrees, beginning at -20, so 50 degrees lies at 145.
        // The level's foot is at 150 - 335 = -185 and it is 330 high, so its top is at 145 as
        // well. A hundred degrees lies 165 higher and zero 165 lower. The foot stays hidden by the
        // mask, which ends at -40. Moving the labels, the tube or the level alone makes the
        // reading wrong.
        var glass = AsOne(
        [
            Box(0, 140, 200, 500, 40, "#E0A25E", "#B9743A"), Box(0, 140, 166, 466, 30, "#FFF9E8", "#F6E6C4"), Box(-40, 150, 42, 380, 20, "#FFFFFF", "#D5E0EE"),
            Group("tube", -40, 150, 42, 380, new Mask { Radius = 20 }, level), Oval(-40, -40, 84, 84, "#FF7C7F", "#D9404B"),
            .. Enumerable.Range(0, 6).Select(i => Text($"{i * 20}", 44, 34, -20 + i * 66, 90, weight: 800)),
        ]);
        // The whole machine leaves the robot out, since the pages bring their own scenery for it.
        // Scaled by .88 within the machine at 470, 90, his size of 1.5 becomes 1.32, his x 370 and
        // his y about -400. Those are the values Half uses in Scales, so the number lands on the
        // chest of the robot drawn there; change both together.
        var window = Group("number", -100, -59, 0, 0, isWhole ? null : Friend("robot", 0, Pose.Stand, 1.5f, -490), Flat("window", 0, -170, 400, 250, "#FFFDF5", 40).With(shown)).Sized(.88f);
        // In the order of what it can show.
        Node[] windows =
        [
            window,
            AsOne([Oval(0, -30, 470, 470, Color.Ink), Oval(0, -30, 420, 420, Color.White, "#DDE6F5"),
                .. Enumerable.Range(0, 7).Select(i => (Speed: i * 20, Angle: (i - 3) * MathF.PI / 4)).Select(at => Text($"{at.Speed}", 58, 160 * MathF.Sin(at.Angle),
                    160 * MathF.Cos(at.Angle) - 30, 130, weight: 800)),
                needle, Oval(0, -30, 54, 54, Color.Ink)]),
            glass, debt,
        ];
        // The whole machine holds all four gauges at one place, each wrapped in Later, together
        // with ShowsItsGauge; the simple one has just the number window, without a wrapper. The
        // order of the gauges matters, so add a new one with care.
        var machine = Group("machine", 470, 90, 0, 0, isWhole ? [new ShowsItsGauge(), .. windows.Select(Later)] : [window]);
        // Each machine gets a component of its own. It is kept in a variable because the whole
        // machine still has to hand over its needle, level, note and lists. The value 4 agrees
        // with the four flies of the first question.
        var moves = machine.Add(new C12_L03_V5_tutorial { number = shown.Get<Label>(), showNumberValue = 4, _speed = 27 });
        if (isWhole)
        {
            (moves.pin, moves.tempBar, moves.debt) = (needle, level, debt.Get<Picture>());
            // An elephant weighs more than a mouse.
            moves.written = ["0", "1", "2", "3", "4", "50", "400", "1000", "2000", "4000"];
            // Five dollars stands at both index 0 and index 1, so from 1 upwards a picture shows
            // index times five, and 0 has a note too: index 3 is fifteen dollars, index 4 twenty.
            moves.debtImg = ["debt $5", "debt $5", "debt $10", "debt $15", "debt $20"];
        }
        // The machine of the demonstration is there from the beginning; the other two are made
        // with isShown false.
        return isShown ? machine : Later(machine);
    }

    /// <summary>The robot that weighs. When it is too much for him, his head jumps up on a spring.</summary>
    static Node Scales(float pops, params IEnumerable<Node> on)
    {
        // Cuts one strip out of the robot. Subtracting y from -400 cancels the strip's own height
        // on the page, so both strips show the same robot in the same place and join without a
        // visible seam.
        static Node Half(float y, float height) => Group("half", 370, y, 720, height, new Mask(), Friend("robot", 0, Pose.Stand, 1.32f, -400 - y));
        // The lower strip reaches from -450 to -10 and the upper one from -10 to 490. Raising the
        // upper one by pops opens a gap at -10, where the spring starts. With pops at 100 the gap
        // ends at 90 and the spring, 110 high, reaches 100, so its end is tucked behind the head.
        // A larger value would need a longer spring. With zero no spring is drawn.
        return AsOne(
        [
            Cord("#7C86A0", 22, new(-20, -350), new(330, -350)), Box(-420, -345, 880, 60, 24, "#B9C6DA", "#7C86A0"), .. on,
            pops == 0 ? null : Stroke("M 0 0 L 60 -14 L -60 -34 L 60 -54 L -60 -74 L 60 -94 L 0 -110", 14, "#7C86A0").At(370, -10),
            Half(-230, 440), AsOne(Half(240, 500)).At(0, pops),
        ]);
    }

    /// <summary>
    /// A row's Seen page shows the situation and its Done page the result. The direction, the gauge
    /// and the amounts in the pictures must tell the same story: Fox owed five dollars, borrows
    /// fifteen, and so the note goes up.
    /// </summary>
    public Node V5()
    {
        // The answers in problems, the identifiers of the cards and the names of the card nodes
        // are all the text of these two enum members, "increase" and "decrease". Renaming a member
        // changes the three together.
        const ANIM_Sub_MODE up = ANIM_Sub_MODE.increase, down = ANIM_Sub_MODE.decrease;
        // Side by side on the icing.
        static float Seat(int fly) => -840 + fly * 140;
        // The fifth fly, at Seat(4) = -280, is larger than the others because the counting is
        // about her. When Bear blows, a fly of the same size 190 takes off from -280, 110, exactly
        // where she sat, while Cake(4) draws the rest.
        static Node Cake(int flies, params IEnumerable<IPiece?> with) => View(Place.Party, Mood.Day, 1.3f,
            [Group("cake", -560, -192, 800, 520, new Mask(), Pic("🎂", 0, 92, 760)), .. Enumerable.Range(0, flies).Select(i => Pic("🪰", Seat(i), 110, i == 4 ? 190 : 125).Wobbles(4, .3f)), .. with]);
        // The height of the bike on the slope. The lawn is turned by 14 degrees, whose tangent is
        // about .25, so from x -700 to -260 the bike moves 440 to the right and from -115 down to
        // -225.
        static float Down(float x) => -290 - x * .25f;
        // Its angle belongs to the factor in Down and the tilt in Downhill. Change one alone and
        // the wheels leave the grass.
        static Node Slope() => Flat("lawn", 0, -700, 2600, 820, "#7CC65B", 0).Turned(-14);
        // Takes its height from Down, so a caller gives just x; a move has to ask Down for the
        // height at its target too.
        static Node Downhill(float x, float size) => Friend("fox", x, Pose.RideABike, size, Down(x)).FacingRight().Turned(-14);
        // What is passed in comes after the tarmac and the white dashes, so the snail and the bike
        // lie over them.
        static Node Road(params IEnumerable<IPiece?> with) => View(Place.Hills, Mood.Day, 1.3f,
            [Box(0, -440, 2400, 250, 0, "#A3AEC4", "#8792AB"), .. SideBySide(6, 90).Select(x => Box(120 + x, -425, 52, 200, 6, Color.White)), .. with]);
        // The amount before the change, crossed out above the machine, whose own note shows the
        // new one. The amount completes a picture name: "$5" gives "debt $5".
        static Node WasOwed(string amount) => AsOne(Post(470), Pic($"debt {amount}", 470, 410, 210), Stroke("M -80 -80 L 80 80", 16, Color.Red).At(470, 410));
        // The thermometer stands in it.
        static Node Soup(float size) => Pic("scenery/open pot", 470, -40 - size * .146f, size).Floating();
        // The stove comes first so that the pot stands before it. Soup lowers the centre of a
        // larger pot, to about -98 at size 400 and -107 at 460, so that a point near its top stays
        // at -40 for the thermometer.
        static Node Cooker() => AsOne(Pic("scenery/small stove", 470, -340, 520).Floating(), Soup(400));
        // The pot lies between two drifts, and the front one covers its lower part, so it looks
        // sunk into the snow.
        static Node InTheSnow() => AsOne(Pic("snowdrift", 470, -150, 1000), Soup(460), Pic("snowdrift", 480, -170, 1150).Mirrored());
        // Three clouds, each 150 higher, 60 larger and .2 later than the one before: sizes 200,
        // 260 and 320. The remainder of i by two shifts the middle one sideways.
        static Node Steam() => AsOne(Enumerable.Range(0, 3).Select(i => Pic("☁️", 700 + i % 2 * 60, 40 + i * 150, 200 + i * 60).Comes(i * .2f)));
        // Owl looks out through one large pane.
        static Node House(Pose owl, Color glass, params IEnumerable<IPiece?> with) => View(Place.Garden, Mood.Day, 1.4f,
        [
            Wall(-330, 100, 1340, 1000), .. new[] { -880, -60 }.Select(x => Box(x, 60, 90, 640, 14, "#7CCFB5", "#4FA58B")), Box(-470, 60, 720, 640, 24, Color.White, "#DDE6F2"),
            Group("pane", -470, 60, 640, 560, new Mask { Radius = 12 }, Box(0, 0, 640, 560, 0, "#BFE6FF"), Friend("owl", -60, owl, 1, -400), Box(0, 0, 640, 560, 0, glass)),
            Box(-470, -275, 800, 50, 14, Color.White, "#DDE6F2"),
            .. with,
        ]);
        // A method rather than one node, because the scene is needed twice: as the result of the
        // last question and as the extra page at the end of seen.
        static Node OnFire() => View(Place.Castle, Mood.Day, 1.3f, Post(470), Friend("🐉", -480, Pose.Laugh, 1.4f, -400).Feels(Feeling.Laughs), Crab(250, Pose.Hold, .8f, -400, "🍗"));
        // What comes of it takes the whole stage, with what is counted before it.
        (string Line, ANIM_Sub_MODE Answer, ANIM_MODE Window, Node Seen, Node? Done)[] asked =
        [
            ("Four flies are sitting on the cake, and another one is landing.", up, ANIM_MODE.NumberPanel_first,
                Cake(4, Pic("🪰", Seat(4) + 60, 300, 150).Bobs(-30, -50, .2f, .8f)), Cake(5, Friend("pip", 800, Pose.Head, .85f).Feels(Feeling.Surprised))),
            ("Bear is blowing, and one fly is leaving.", down, ANIM_MODE.NumberPanel_first,
                Cake(5, Friend("bear", 80, Pose.Stand, .95f).Feels(Feeling.Chews)), Cake(4, Friend("bear", 80, Pose.Push, .95f).AtIt().Feels(Feeling.Drinks), Pic("💨", -300, 130, 180), Pic("🪰", -280, 110, 190).Moves(-400, 380, .2f, 1).Turns(160, .2f, 1), Friend("pip", 800, Pose.Laugh, .85f))),
            ("Well done! Now the whole machine is yours.", ANIM_Sub_MODE.stop, ANIM_MODE.NumberPanel,
                View(Place.Laboratory, Mood.Day, 1.4f, Friend("fox", -580, Pose.Clap, 1.4f, -420), Friend("mouse", -80, Pose.Clap, 1.3f, -420)), null),
            ("Fox is racing down the hill on his bike.", up, ANIM_MODE.speedPanel,
                View(Place.Hills, Mood.Day, 1.3f, Slope(), Downhill(-700, 1.1f).Moves(-260, Down(-260), .2f, 1.6f)),
                View(Place.Hills, Mood.Day, 1.8f, Slope(), Downhill(-900, 1.05f).Feels(Feeling.Laughs).Moves(-130, Down(-130), .1f, .7f),
                    Crab(-1300, Pose.Cheer, .8f, 220).Floating().Moves(-560, 130, .1f, .7f).Meant(),
                    AsOne(new[] { 0, 1 }.Select(i => Pic("💨", -800 + i * 170, 20 - i * 60, 260 - i * 40))))),
            ("Mum is heating the soup on the cooker.", up, ANIM_MODE.therometer,
                View(Place.Kitchen, Mood.Day, 1.3f, Cooker(), Friend("mum", -60, Pose.Push, 1.2f, -410).AtIt().FacingRight().Feels(Feeling.Friendly)),
                View(Place.Kitchen, Mood.Day, 1.8f, Cooker(), Steam(), Friend("mum", -80, Pose.Cheer, 1.2f, -410).Feels(Feeling.Surprised), Friend("bear", -640, Pose.Mouth, 1.15f, -410).Feels(Feeling.Hungry))),
            ("A snail is crossing the road! Fox must brake.", down, ANIM_MODE.speedPanel,
                Road(Friend("fox", -560, Pose.RideABike, 1.3f, -390).Feels(Feeling.Scared), Pic("🐌", 110, -250, 330)),
                Road([.. new[] { 0, 1, 2 }.Select(i => Pic("💨", -700 - i * 90, -340 + i * 36, 250 - i * 40)), Friend("fox", -400, Pose.RideABike, 1.2f, -390).FacingRight().Turned(-7).Feels(Feeling.Scared), Pic("🐌", 110, -230, 380)])),
            ("Mouse is on the scales. Now Elephant is getting on, too!", up, ANIM_MODE.NumberPanel,
                View(Place.Laboratory, Mood.Day, 1.3f, Scales(0, Friend("mouse", -190, Pose.Beckon, .8f, -328)), Friend("🐘", -730, Pose.Walk, 1.2f, -410)),
                View(Place.Laboratory, Mood.Day, 1.3f, Scales(100, Friend("🐘", -530, Pose.Cheer, 1.35f, -328).Floating(), Friend("mouse", -140, Pose.Head, .8f, -328).Feels(Feeling.Surprised)))),
            ("Fox is borrowing fifteen dollars for a new sign.", up, ANIM_MODE.debtCardPanel,
                View(Place.Beach, Mood.Day, 1.3f, Post(470), Friend("owl", -640, Pose.Hold, 1.35f, holds: "💵"), Friend("fox", -80, Pose.Beg, 1.35f, -420)),
                View(Place.Beach, Mood.Evening, 1.8f, FoxsStand(-330, .8f, "$1", Behind("fox", Pose.Cheer)), Plank(-330, 330, 860, 170), Text("ICE CREAM", 140, -330, 330, 800, color: Color.White, weight: 800), Crab(720, Pose.Cheer, .7f), WasOwed("$5"))),
            ("It's too hot! Dad is putting the pot into the snow.", down, ANIM_MODE.therometer,
                View(Place.Snow, Mood.Day, 1.3f, InTheSnow(), Friend("dad", -80, Pose.Push, 1.2f, -410).AtIt().FacingRight().Feels(Feeling.Worried)),
                View(Place.Snow, Mood.Day, 1.3f, InTheSnow(), Friend("dad", -120, Pose.Clap, 1.2f, -410), Pic("🧊", -640, -210, 400), Friend("🐧", -640, Pose.Cheer, .6f, -30).Floating())),
            ("Oh dear, my head! Elephant is getting off again.", down, ANIM_MODE.NumberPanel,
                View(Place.Laboratory, Mood.Day, 1.3f, Scales(100, Friend("🐘", -530, Pose.Stand, 1.35f, -328).Floating(), Friend("mouse", -140, Pose.Point, .8f, -328))),
                View(Place.Laboratory, Mood.Day, 1.3f, Scales(0, Friend("mouse", -300, Pose.Dance, 1, -328)), Friend("🐘", -760, Pose.Sit, 1, -420))),
            ("Owl is paying Fox to wash her windows. What will his debt do?", down, ANIM_MODE.debtCardPanel,
                House(Pose.Stand, "#A98F5C70", Post(470), Pic("scenery/ladder", 60, -160, 560), Friend("fox", 60, Pose.Point, .9f, -260), Pic("🧽", -210, 70, 190)),
                House(Pose.Cheer, "#FFFFFF00", [Pic("✨", -700, 250, 180), Pic("scenery/ladder", 60, -160, 560), Friend("fox", 60, Pose.Point, .9f, -260).Feels(Feeling.Proud), .. new[] { (-270f, 230f, 150f), (-360, 90, 110), (-590, 250, 130), (-680, 0, 100), (-420, -120, 140) }.Select(foam => Pic("🫧", foam.Item1, foam.Item2, foam.Item3).Moves(foam.Item1, foam.Item2 - 60, .3f, 1.5f)), Pic("🧽", -210, 70, 190).Bobs(0, 70, .2f).Bobs(0, 70, 1), WasOwed("$20")])),
            ("The dragon has heard a joke, and he's laughing fire!", up, ANIM_MODE.therometer,
                View(Place.Castle, Mood.Day, 1.3f, Post(470), Friend("🐉", -560, Pose.Stand, 1.3f, -400), Crab(40, Pose.Cheer, .9f)), OnFire()),
        ];
        // Press, let go, press, let go: the lines tell the demonstration in its order. The same
        // array gives the text and the spoken lines, so they can't differ.
        string[] tutorial =
        [
            "Watch! I press \"increase\", and the number rises.",
            "I let go, and it stops.",
            "Now I press \"decrease\". The number falls.",
            "Stop! Now it's your turn.",
        ];
        // The three machines are separate: the robot of the demonstration, a second robot for
        // questions, and the one with all gauges. problems and questionIdentifier must keep the
        // order of asked. The row with stop is a pause for praise, so it names neither card.
        var part = new C12_L03_V5
        {
            tutorText = tutorial,
            tutorAudio = Spoken(tutorial),
            tutorTrans = Machine(isWhole: false, isShown: true),
            questionTrans = Machine(isWhole: false, isShown: false),
            questionTrans1 = Machine(isWhole: true, isShown: false),
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer == ANIM_Sub_MODE.stop ? "" : $"{a.Answer}"))],
            questionIdentifier = [.. asked.Select(a => new ButtonIdentifier { animType = a.Answer, panelType = a.Window })],
            cards = [new() { _identifier = $"{up}" }, new() { _identifier = $"{down}" }],
            cardTransList = [CardNode($"{up}", 230, 200, 835, 200), CardNode($"{down}", 230, 200, 835, -120)],
        };
        // A row without a result gets an empty node, which keeps the later results at the index of
        // their question. seen has one page more than done, so that the dragon's fire still has a
        // picture after the last question.
        var (seen, done) = (WithEachQuestion([.. asked.Select(a => a.Seen), OnFire()]), Later(WithEachQuestion(asked.Select(a => a.Done ?? AsOne()))));
        foreach (var (card, arrow) in part.cardTransList.Zip(["⬆️", "⬇️"]))
        {
            // The arrows are paired by position, so the card for "increase" must stay first in
            // cardTransList. The smaller letters make room for the arrow in the lower half of the
            // card.
            card.With(Pic(arrow, 0, -44, 90))["face"]["text"].Get<Label>()!.FontSize = 48;
            // Added to the position the card came with, so the word moves 46 up from wherever
            // CardNode has placed it.
            card["face"]["text"].Position += new Vector2(0, 46);
            // Both cards get the same seen and done, since a right answer changes the stage in the
            // same way whichever card it was.
            card["right"].Add(new ComesAlive { Waits = seen, Does = done, Stays = false });
        }
        // Mouse climbs up and down beside the buttons, with her paw on them.
        var (paw, rest) = (Group("paw", 700, 40, 0, 0, Friend("mouse", -222, Pose.Point, 1, -222).Floating().Meant()), Group("rest", 700, 40, 0, 0));
        // Takes the demonstration from x 470 to -180, away from the cards at 835. The ladder is
        // the machine's child and so belongs to the demonstration alone; 715 - 180 puts it at 535,
        // near the mouse at 700 - 222 = 478.
        part.tutorTrans.At(-180, 90).With(Pic("scenery/ladder", 715, -160, 760));
        // The component was added inside Machine, so it is fetched from the node again. The first
        // object is the card that increases and the second the one that decreases. The paw and its
        // resting place both start at 700, 40.
        var demonstration = part.tutorTrans.Get<C12_L03_V5_tutorial>()!;
        (demonstration.firstObj,
            demonstration.secondObj, demonstration.offPosition,
            demonstration.cursorObj) = (part.cardTransList[0], part.cardTransList[1], rest, paw);
        // Later nodes lie over earlier ones: the results cover the question's picture and the
        // cards, the machines stay readable above the results, and the paw comes last so that it
        // is seen on the cards.
        return On(Place.Laboratory, Scene(part,
        [
            seen,
            .. part.cardTransList,
            done,
            part.tutorTrans,
            part.questionTrans,
            part.questionTrans1,
            rest,
            paw,
        ]));
    }
}
