using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A robot whose window shows what rises and falls.
public sealed partial class C12_L03
{
    /// <summary>A machine with a number, or one whose window shows what is asked about.</summary>
    static Node Machine(bool isWhole, bool isShown)
    {
        Node Digit(float x) => Text("0", 150, x, 0, 110, weight: 800);
        Node[] digits = [Digit(-95), Digit(0), Digit(95)];
        var (needle, bar) = (
            Group("needle", 0, -20, 20, 130, new Shape { Color = Color.Red, Radius = 10 }),
            Group("bar", 0, -110, 70, 140, new Shape { Color = Color.Red, Radius = 10 }));
        needle.Pivot = bar.Pivot = new(.5f, 0);
        var (price, debt) = (Pic("price $3", 0, 0, 340), Pic("debt $5", 0, 0, 320));
        static Node Window(params Node[] with) => Flat("window", 0, -20, 470, 350, "#FFFDF5", 40).With(with);
        foreach (var digit in digits) digit.Scale *= 1.5f;
        Node number = Window(digits[0].At(-140, 0), digits[1], digits[2].At(140, 0));
        // In the order of what it can show.
        Node[] windows = isWhole
            ? [number, Window(Pic("speedometer", 0, 0, 330), needle.At(0, -20)), Window(Flat("glass", 0, 10, 110, 300, "#DDE6F5", 55), bar.At(0, -110)), Window(price), Window(debt)]
            : [number];
        var machine = Group("machine", 440, 90, 0, 0,
        [
            // It stands on two legs.
            AsOne(new[] { -230, 230 }.Select(x => Box(x, -440, 64, 420, 16, "#8FA3C6", "#5F7299"))), Box(0, -640, 760, 40, 18, "#5F7299"),
            Friend("robot", 0, Pose.Stand, 1.25f, -110),
            Flat("body", 0, 0, 700, 500, "#7FA8E8", 70),
            Flat("top", 0, 225, 560, 26, "#5B82C4", 13),
            isWhole ? Group("windows", 0, 0, 0, 0, [new ShowsItsGauge(), .. windows.Select(Later)]) : number,
        ]);
        var moves = machine.Add(new C12_L03_V5_tutorial
        {
            _hundred = digits[0].Get<Label>(),
            _pro = digits[1].Get<Label>(),
            _sub = digits[2].Get<Label>(),
            showNumberValue = 4,
        });
        if (isWhole)
        {
            (moves.pin, moves.tempBar, moves.priceCard, moves.debt) = (needle, bar, price.Get<Picture>(), debt.Get<Picture>());
            moves.priceImg = [.. Enumerable.Range(1, 5).Select(i => (Sprite)$"price ${i * 2 - 1}")];
            moves.debtImg = ["debt $5", "debt $5", "debt $10", "debt $15", "debt $20"];
        }
        machine.Sized(.76f);
        return isShown ? machine : Later(machine);
    }

    public Node V5()
    {
        const ANIM_Sub_MODE up = ANIM_Sub_MODE.increase, down = ANIM_Sub_MODE.decrease;
        (string Line, ANIM_Sub_MODE Answer, ANIM_MODE Window)[] asked =
        [
            ("Four flies sit on the cake, and another one lands.", up, ANIM_MODE.NumberPanel_first),
            ("Bear blows, and one fly leaves.", down, ANIM_MODE.NumberPanel_first),
            ("Well done! Now the whole machine is yours.", ANIM_Sub_MODE.stop, ANIM_MODE.NumberPanel),
            ("Fox races down the hill on his bike.", up, ANIM_MODE.speedPanel),
            ("A snail crosses the road! He must brake.", down, ANIM_MODE.speedPanel),
            ("Mum puts the soup on the cooker.", up, ANIM_MODE.therometer),
            ("It's too hot! Dad carries the pot out into the snow.", down, ANIM_MODE.therometer),
            ("Everybody wants the last umbrella in the rain.", up, ANIM_MODE.priceCardPanel),
            ("Nobody wants old bread. Look, the price has fallen!", down, ANIM_MODE.priceCardPanel),
            ("Fox borrows three dollars for a new sign.", up, ANIM_MODE.debtCardPanel),
            ("He washes Owl's windows, and she takes three dollars off.", down, ANIM_MODE.debtCardPanel),
            ("The sun comes up over the desert.", up, ANIM_MODE.therometer),
        ];
        static Node Cake(int flies, params IEnumerable<IPiece?> with) => View(new(Place.Party), 1, 0, 0,
        [
            Pic("🎂", -560, -80, 640),
            .. InRows(flies, 2, 210, 130, -560, 120).Select(at => Pic("🪰", at.X, at.Y, 130).Wobbles(12, .3f)),
            .. with,
        ]);
        static Node Bread(float x) => AsOne(Pic("🍞", x, -190, 330), Oval(x - 50, -170, 60, 44, "#7FB069"), Oval(x + 60, -210, 44, 36, "#7FB069"));
        Node[] seen =
        [
            Cake(4, Pic("🪰", -60, 460, 150).Moves(-330, 260, .3f, 2)),
            Cake(4, Friend("bear", -120, Pose.Shout, 1.1f), Pic("🪰", -640, 330, 140).Moves(-900, 480, .8f, 1)),
            View(new(Place.Laboratory), 1, 0, 0, Friend("fox", -680, Pose.Clap, 1.2f), Friend("mouse", -300, Pose.Clap, 1.1f)),
            View(new(Place.Hills), 1.3f, 0, 60,
                Friend("fox", -760, Pose.RideABike, 1.15f, -260).Turned(-12).Moves(-440, -400, .2f, 1.6f),
                Pic("💨", -860, -160, 240)),
            View(new(Place.Street), 1, 0, 0,
                Friend("fox", -640, Pose.RideABike, 1, -360).Feels(Feeling.Scared),
                Friend("snail", -190, Pose.Stand, .8f, -400)),
            View(new(Place.Kitchen), 1, 0, 0, Friend("mum", -650, Pose.Cook, 1.3f, -420)),
            View(new(Place.Snow), 1, 0, 0, Friend("dad", -560, Pose.Carry, 1.5f, -480, holds: "🍲"), Pic("💨", -220, 120, 230)),
            View(new(Place.Street, Mood.Rain), 1, 0, 0,
                Pic("☂️", -500, 190, 520).Wobbles(9, .3f),
                Friend("panda", -760, Pose.PointUp, 1.05f),
                Friend("rabbit", -500, Pose.Jump, .95f, -300),
                Friend("mouse", -240, Pose.PointUp, 1)),
            View(new(Place.Market), 1, 0, 0, Friend("panda", -600, Pose.Nose, 1.45f, -470).Feels(Feeling.Sour), Bread(-240)),
            View(new(Place.Beach), 1, 0, 0, Friend("owl", -800, Pose.Hold, 1.2f, holds: "💵"), Friend("fox", -390, Pose.Hold, 1.35f, -420, holds: "🪧")),
            View(new(Place.Garden), 1, 0, 0,
                Box(-480, 60, 980, 760, 0, "#FFDCA8", "#F5BF80"),
                Window(-380, 110, Friend("owl", 0, Pose.Wave, .5f, -190)).Sized(1.75f),
                Pic("🫧", -240, 260, 260),
                Friend("fox", -740, Pose.Hold, 1.25f, -390, holds: "🧽")),
            View(new(Place.Desert, Mood.Evening), 1.2f, 0, 40,
                Pic("☀️", -560, -60, 470).Moves(-560, 230, .3f, 3),
                Friend("🐪", -420, Pose.Stand, 1.2f, -360)),
        ];
        string[] tutorial =
        [
            "Watch! I press \"increase\", and the number rises.",
            "I let go, and it stops.",
            "Now I press \"decrease\". The number falls.",
            "Stop! Now it's your turn.",
        ];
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
            cardTransList = [CardNode($"{up}", 440, 160, 185, -235), CardNode($"{down}", 440, 160, 660, -235)],
        };
        foreach (var (card, arrow) in part.cardTransList.Zip(["⬆️", "⬇️"])) card.With(Pic(arrow, -180, 0, 90))["face"]["text"].Get<Label>()!.FontSize = 62;
        var (finger, rest) = (Finger(), Group("rest", -170, -60, 0, 0));
        var demonstration = part.tutorTrans.Get<C12_L03_V5_tutorial>()!;
        (demonstration.firstObj,
            demonstration.secondObj, demonstration.offPosition,
            demonstration.cursorObj) = (part.cardTransList[0], part.cardTransList[1], rest, finger);
        return On(Place.Laboratory, Scene(part,
        [
            Friend("mouse", -560, Pose.Point, 1.5f, -470),
            WithEachQuestion(seen),
            part.tutorTrans,
            part.questionTrans,
            part.questionTrans1,
            .. part.cardTransList,
            rest,
            finger,
        ]));
    }
}
