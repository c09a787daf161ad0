/*
 * Builds V5, a game in which a machine shows a value and the child presses "increase" or
 * "decrease". Machine draws the display and adds the component that moves it; V5 calls it three
 * times, for the demonstration, for the number alone and for the machine with five windows. The
 * table asked then becomes the problems, the display modes and two runs of pictures, all matched
 * by position. The cards and the demonstration's finger are wired last, because they refer to
 * machines and pictures that must exist by then.
 */
using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A robot shows how a number rises and falls. Then everything has something to read of its own: a bike, a pot, a price.
public sealed partial class C12_L03
{
    /// <summary>A robot with a number on its chest, or what stands in each place and shows what is asked about.</summary>
    static Node Machine(bool isWhole, bool isShown)
    {
        // The order counts: the component below takes these as _hundred, _pro and _sub.
        Node[] digits = [.. SideBySide(3, 105).Select(x => Text("0", 210, x - 45, 0, 170, weight: 800))];
        // The needle turns about its lower end, in the middle of the dial. The dial's figures run
        // from 0 at -135 degrees to 120 at +135, clockwise from the top, while a positive Angle
        // turns the other way, so 135 rests the needle on the 0 at the lower left.
        var (needle, glass) = (Group("needle", 0, -30, 24, 130, new Shape { Color = Color.Red, Radius = 12 }), Thermometer(20, 0, 125, 510));
        (needle.Pivot, needle.Angle) = (new(.5f, 0), 135);
        // Both starting pictures are also at index 1 of the lists priceImg and debtImg below.
        var (price, debt) = (Pic("price $3", 0, 0, 430), Pic("debt $5", 0, 0, 420));
        // The digits are children of the window, so they shrink and move with the robot.
        var number = Group("number", -100, -59, 0, 0, Friend("robot", 0, Pose.Stand, 1.5f, -490), Flat("window", 0, -170, 400, 250, "#FFFDF5", 40).With(digits)).Sized(.88f);
        // In the order of what it can show.
        Node[] windows = isWhole
            ? [number,
                AsOne([Oval(0, -30, 470, 470, Color.Ink), Oval(0, -30, 420, 420, Color.White, "#DDE6F5"),
                    .. Enumerable.Range(0, 7).Select(i => (Speed: i * 20, Angle: (i - 3) * MathF.PI / 4)).Select(at => Text($"{at.Speed}", 58, 160 * MathF.Sin(at.Angle),
                        160 * MathF.Cos(at.Angle) - 30, 130, weight: 800)),
                    needle, Oval(0, -30, 54, 54, Color.Ink)]),
                glass, price, debt]
            : [number];
        // In the whole machine the five windows wait behind Later, with ShowsItsGauge put before
        // them. The small machine has its number in plain sight.
        var machine = Group("machine", 470, 90, 0, 0, isWhole ? [new ShowsItsGauge(), .. windows.Select(Later)] : [number]);
        // The component sits on the machine itself, where V5 finds it again through tutorTrans.
        var moves = machine.Add(new C12_L03_V5_tutorial
        {
            _hundred = digits[0].Get<Label>(),
            _pro = digits[1].Get<Label>(),
            _sub = digits[2].Get<Label>(),
            showNumberValue = 4,
            _speed = 27,
        });
        // The small machine has no dial, glass, price or debt, so these fields are left alone
        // there.
        if (isWhole)
        {
            (moves.pin, moves.tempBar, moves.priceCard, moves.debt) = (needle, glass["level"], price.Get<Picture>(), debt.Get<Picture>());
            // i * 2 - 1 turns 1 to 5 into $1, $3, $5, $7 and $9.
            moves.priceImg = [.. Enumerable.Range(1, 5).Select(i => (Sprite)$"price ${i * 2 - 1}")];
            // With $5 given twice there are five entries, as for the prices, and index 1 is the
            // starting picture here too.
            moves.debtImg = ["debt $5", "debt $5", "debt $10", "debt $15", "debt $20"];
        }
        return isShown ? machine : Later(machine);
    }

    /// <summary>
    /// Twelve questions: two with the number alone, one without an answer in which the machine is
    /// free to use, then speed, temperature, price and debt, each going up and then down, and a
    /// last rise in temperature.
    /// </summary>
    public Node V5()
    {
        // The names of these two values are also the card identifiers and the answers, by string
        // interpolation. The spoken tutorial has the same words written out.
        const ANIM_Sub_MODE up = ANIM_Sub_MODE.increase, down = ANIM_Sub_MODE.decrease;
        // Side by side on the icing.
        static float Seat(int fly) => -808 + fly * 124;
        // The flies take seats 0 to flies - 1. Cake(4) leaves Seat(4) = -808 + 4 * 124 = -312
        // free, the newcomer flies there, and Cake(5) then has a fly on that very seat.
        static Node Cake(int flies, params IEnumerable<IPiece?> with) => View(Place.Party, 1.3f, Mood.Day,
            [Pic("🎂", -560, -100, 700), .. Enumerable.Range(0, flies).Select(i => Pic("🪰", Seat(i), 96, 150).Floating().Wobbles(4, .3f)), .. with]);
        // The fall of .25 for each unit of x is the slope of 14 degrees, so this and the two turns
        // of -14 have to change together. Down(-700) is -115 and Down(-260) is -225.
        static float Down(float x) => -290 - x * .25f;
        static Node Slope() => Flat("lawn", 0, -700, 2600, 820, "#7CC65B", 0).Turned(-14);
        // Sets the height for the starting x alone. A move needs Down of its target as well, or
        // the fox leaves the slope.
        static Node Downhill(float x, float size) => Friend("fox", x, Pose.RideABike, size, Down(x)).FacingRight().Turned(-14).Floating();
        // The road reaches from -565 up to -315, so friends at about -400 stand on it.
        static Node Road(params IEnumerable<IPiece?> with) => View(Place.Hills, 1.3f, Mood.Day,
            [Box(0, -440, 2400, 250, 0, "#A3AEC4", "#8792AB"), .. SideBySide(6, 380).Select(x => Box(x, -425, 190, 20, 8, Color.White)), .. with]);
        // Height and spots are fractions of the size, so a larger loaf still rests on the ground
        // and keeps its spots in place.
        static Node Bread(float x, float size) => AsOne(Pic("🍞", x, -400 + size * .42f, size), Oval(x - size * .15f, -400 + size * .5f, size * .18f, size * .13f, "#7FB069"), Oval(x + size * .18f, -400 + size * .38f, size * .13f, size * .1f, "#7FB069"));
        // Hangs the earlier amount, crossed out, above the machine at 470. amount completes a
        // picture name such as "debt $5".
        static Node WasOwed(string amount) => AsOne(Post(470), Pic($"debt {amount}", 470, 410, 210).Floating(), Stroke("M -80 -80 L 80 80", 16, Color.Red).At(470, 410));
        // price is what it cost before the change: $1 when it rises, $9 when it falls.
        static Node WasPaid(string price) => AsOne(Post(470), Was(price, 470, 340, 170));
        // The thermometer stands in it.
        static Node Soup(float size) => Pic("scenery/open pot", 470, -40 - size * .146f, size).Floating();
        // Soup lowers a larger pot by .146 of its size, which keeps one level of it at -40. There
        // the thermometer ends: 90 for the machine plus 125 for the glass, less half of 510.
        static Node Cooker() => AsOne([Box(470, -370, 520, 290, 24, "#F4F7FC", "#C6D0E2"), Box(470, -235, 550, 36, 14, "#5D6785"), .. SideBySide(4, 110).Select(x => Oval(470 + x, -300, 56, 56, Color.Red)), Soup(440)]);
        // The heaps come after the pot and hide its foot.
        static Node InTheSnow() => AsOne(Soup(560), AsOne(new[] { (240f, 320f), (700, 340), (470, 420) }.Select(heap => Oval(heap.Item1, -370, heap.Item2, heap.Item2 * .75f, "#FFFFFF", "#C9DFF4"))));
        // The clouds appear at 0, .2 and .4, growing from 200 to 320 as they climb.
        static Node Steam() => AsOne(Enumerable.Range(0, 3).Select(i => Pic("☁️", 700 + i % 2 * 60, 40 + i * 150, 200 + i * 60).Floating().Comes(i * .2f)));
        // Owl looks out through one large pane.
        static Node House(Pose owl, Color glass, params IEnumerable<IPiece?> with) => View(Place.Garden, 1.4f, Mood.Day,
        [
            Box(-330, 100, 1340, 1000, 0, "#FFDCA8", "#F5BF80"), Box(-470, 60, 720, 640, 24, Color.White, "#DDE6F2"),
            Group("pane", -470, 60, 640, 560, new Mask { Radius = 12 }, Box(0, 0, 640, 560, 0, "#BFE6FF"), Friend("owl", -60, owl, 1, -400).Floating(), Box(0, 0, 640, 560, 0, glass)),
            Box(-470, -275, 800, 50, 14, Color.White, "#DDE6F2"),
            .. with,
        ]);
        // What comes of it takes the whole stage, with what is counted before it.
        (string Line, ANIM_Sub_MODE Answer, ANIM_MODE Window, Node Seen, Node? Done)[] asked =
        [
            ("Four flies sit on the cake, and another one lands.", up, ANIM_MODE.NumberPanel_first,
                Cake(4, Pic("🪰", 60, 430, 150).Floating().Moves(Seat(4), 96, .3f, 1.4f)), Cake(5, Friend("pip", 800, Pose.Head, .85f).Feels(Feeling.Surprised))),
            ("Bear blows, and one fly leaves.", down, ANIM_MODE.NumberPanel_first,
                Cake(5, Friend("bear", -50, Pose.Stand, .95f).Feels(Feeling.Chews)), Cake(4, Friend("bear", -50, Pose.Stand, .95f).Looks(-8).Feels(Feeling.Drinks), Pic("💨", -230, 70, 220).Floating(), Pic("🪰", -230, 300, 170).Floating().Moves(-400, 390, .3f, 1), Friend("pip", 800, Pose.Laugh, .85f))),
            ("Well done! Now the whole machine is yours.", ANIM_Sub_MODE.stop, ANIM_MODE.NumberPanel,
                View(Place.Laboratory, 1.4f, Mood.Day, Friend("fox", -580, Pose.Clap, 1.4f, -420), Friend("mouse", -80, Pose.Clap, 1.3f, -420)), null),
            ("Fox races down the hill on his bike.", up, ANIM_MODE.speedPanel,
                View(Place.Hills, 1.3f, Mood.Day, Slope(), Downhill(-700, 1.1f).Moves(-260, Down(-260), .2f, 1.6f)),
                View(Place.Hills, 1.8f, Mood.Day, Slope(), Downhill(-900, 1.05f).Feels(Feeling.Laughs).Moves(-130, Down(-130), .1f, .7f),
                    Crab(-1300, Pose.Cheer, .8f, 220).Floating().Moves(-560, 130, .1f, .7f).Meant(),
                    AsOne(new[] { 0, 1 }.Select(i => Pic("💨", -800 + i * 170, 20 - i * 60, 260 - i * 40).Floating())))),
            ("A snail crosses the road! He must brake.", down, ANIM_MODE.speedPanel,
                Road(Friend("fox", -560, Pose.RideABike, 1.3f, -390).Feels(Feeling.Scared), Friend("snail", 60, Pose.Stand, .9f, -400)),
                Road(Friend("fox", -490, Pose.RideABike, 1.15f, -390).Feels(Feeling.Tired), Friend("snail", 70, Pose.Wave, 1.3f, -420))),
            ("Mum puts the soup on the cooker.", up, ANIM_MODE.therometer,
                View(Place.Kitchen, 1.3f, Mood.Day, Cooker(), Friend("mum", -60, Pose.Push, 1.2f, -410).AtIt().FacingRight().Feels(Feeling.Friendly)),
                View(Place.Kitchen, 1.8f, Mood.Day, Cooker(), Steam(), Friend("mum", -80, Pose.Cheer, 1.2f, -410).Feels(Feeling.Surprised), Friend("bear", -640, Pose.Mouth, 1.15f, -410).Feels(Feeling.Hungry))),
            ("It's too hot! Dad puts the pot into the snow.", down, ANIM_MODE.therometer,
                View(Place.Snow, 1.3f, Mood.Evening, InTheSnow(), Friend("dad", -80, Pose.Push, 1.2f, -410).AtIt().FacingRight().Feels(Feeling.Worried)),
                View(Place.Snow, 1.8f, Mood.Evening, InTheSnow(), Friend("dad", -120, Pose.Clap, 1.2f, -410), Pic("🧊", -640, -210, 400), Friend("🐧", -640, Pose.Cheer, .6f, -30).Floating())),
            ("Everybody wants the last umbrella in the rain.", up, ANIM_MODE.priceCardPanel,
                View(Place.Street, 1.4f, Mood.Rain, Post(470), Pic("☂️", -290, 190, 600).Floating().Wobbles(9, .3f), Friend("panda", -680, Pose.PointUp, 1.1f), Friend("rabbit", -290, Pose.Jump, 1), Friend("mouse", 90, Pose.PointUp, 1)),
                View(Place.Street, 1.8f, Mood.Rain, Friend("panda", -700, Pose.Shrug, 1.2f).Feels(Feeling.Sad), Friend("mouse", -130, Pose.Shelter, 1.55f, -420), Friend("rabbit", 820, Pose.Beg, .9f).Feels(Feeling.Sad), WasPaid("$1"))),
            ("Nobody wants old bread. Look, the price has fallen!", down, ANIM_MODE.priceCardPanel,
                View(Place.Market, 1.4f, Mood.Day, Post(470), Friend("panda", -600, Pose.Nose, 1.4f, -430).Feels(Feeling.Worried), Bread(-30, 520)),
                View(Place.Market, 1.8f, Mood.Day, Bread(-300, 560), Face("M -24 16 Q 0 -16 24 16").At(-370, -190), Friend("panda", -750, Pose.Nose, 1.1f).Feels(Feeling.Worried), Friend("rabbit", 130, Pose.Nose, 1.1f).Feels(Feeling.Worried), Friend("mouse", 800, Pose.Nose, .85f).Feels(Feeling.Worried), WasPaid("$9"))),
            ("Fox borrows fifteen dollars for a new sign.", up, ANIM_MODE.debtCardPanel,
                View(Place.Beach, 1.3f, Mood.Day, Post(470), Friend("owl", -640, Pose.Hold, 1.35f, holds: "💵"), Friend("fox", -80, Pose.Beg, 1.35f, -420)),
                View(Place.Beach, 1.8f, Mood.Evening, FoxsStand(-330, .8f, "$1", Behind("fox", Pose.Cheer)), Plank(-330, 330, 860, 170), Text("ICE CREAM", 140, -330, 330, 800, color: Color.White, weight: 800), Crab(720, Pose.Cheer, .7f), WasOwed("$5"))),
            ("He washes Owl's windows, and she takes fifteen dollars off.", down, ANIM_MODE.debtCardPanel,
                House(Pose.Stand, "#A98F5C70", Post(470), Pic("scenery/ladder", 60, -160, 560), Friend("fox", 60, Pose.Point, .9f, -260).Floating(), Pic("🧽", -210, 70, 190).Floating()),
                House(Pose.Cheer, "#FFFFFF00", Pic("✨", -700, 250, 180).Floating(), Pic("scenery/ladder", 60, -160, 560), Friend("fox", 60, Pose.Point, .9f, -260).Floating().Feels(Feeling.Proud), Pic("🧽", -210, 70, 190).Floating().Bobs(0, 70, .2f).Bobs(0, 70, 1), WasOwed("$20"))),
            ("The sun comes up over the desert.", up, ANIM_MODE.therometer,
                View(Place.Desert, 1.3f, Mood.Evening, Post(470), Pic("☀️", -600, -60, 500).Moves(-600, 230, .3f, 1.5f), Friend("🐪", -100, Pose.Stand, 1.35f, -400)),
                View(Place.Desert, 1.8f, Mood.Day, Post(470), Pic("☀️", -500, 170, 860).Floating(), Friend("🐪", -100, Pose.Sit, 1.5f, -400).Feels(Feeling.Tired), Crab(800, Pose.Hold, 1, -400, "🍦"))),
        ];
        // The text and the speech are both made from this array, so they keep the same order.
        string[] tutorial =
        [
            "Watch! I press \"increase\", and the number rises.",
            "I let go, and it stops.",
            "Now I press \"decrease\". The number falls.",
            "Stop! Now it's your turn.",
        ];
        // The question with stop gets an empty answer, the others the name of their direction.
        // cards and cardTransList both have up first, and questionIdentifier has one entry for
        // each problem.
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
        // A question without a Done scene gets an empty node, so the later scenes keep their
        // index.
        var (seen, done) = (WithEachQuestion(asked.Select(a => a.Seen)), Later(WithEachQuestion(asked.Select(a => a.Done ?? AsOne()))));
        foreach (var (card, arrow) in part.cardTransList.Zip(["⬆️", "⬇️"]))
        {
            // The arrow takes the lower part of the card, so the word gets a smaller font and
            // moves up by 46.
            card.With(Pic(arrow, 0, -44, 90))["face"]["text"].Get<Label>()!.FontSize = 48;
            card["face"]["text"].Position += new Vector2(0, 46);
            // Both cards lead from seen to done; the scene is chosen by question and not by card.
            card["right"].Add(new ComesAlive { Waits = seen, Does = done, Stays = false });
        }
        // rest is an empty group that marks where the finger goes when it isn't pressing.
        var (finger, rest) = (Finger(), Group("rest", -170, -60, 0, 0));
        // The first object is the increase card and the second the decrease card, in the order the
        // tutorial speaks of them.
        var demonstration = part.tutorTrans.Get<C12_L03_V5_tutorial>()!;
        (demonstration.firstObj,
            demonstration.secondObj, demonstration.offPosition,
            demonstration.cursorObj) = (part.cardTransList[0], part.cardTransList[1], rest, finger);
        // Later pieces lie on top: the machines come after done, so they stay in view when it
        // fills the stage, and the finger is above everything.
        return On(Place.Laboratory, Scene(part,
        [
            Friend("mouse", -480, Pose.Point, 1.6f, -470).FacingRight(),
            seen,
            .. part.cardTransList,
            done,
            part.tutorTrans,
            part.questionTrans,
            part.questionTrans1,
            rest,
            finger,
        ]));
    }
}
