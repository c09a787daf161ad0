using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A robot shows how a number rises and falls. Then everything has something to read of its own: a bike, a pot, a price.
public sealed partial class C12_L03
{
    /// <summary>A robot with a number on its chest, or what stands in each place and shows what is asked about.</summary>
    static Node Machine(bool isWhole, bool isShown)
    {
        Node[] digits = [.. SideBySide(3, 105).Select(x => Text("0", 210, x - 45, 0, 170, weight: 800))];
        var (needle, bar) = (
            Group("needle", 0, -30, 24, 130, new Shape { Color = Color.Red, Radius = 12 }),
            Group("bar", 0, -250, 110, 330, new Shape { Color = Color.Red, Radius = 55 }));
        needle.Pivot = bar.Pivot = new(.5f, 0);
        var (price, debt) = (Pic("price $3", 0, 0, 430), Pic("debt $5", 0, 0, 420));
        var number = AsOne([Friend("robot", 0, Pose.Stand, 1.5f, -490), Flat("window", 0, -170, 400, 250, "#FFFDF5", 40).With(digits)]);
        // In the order of what it can show.
        Node[] windows = isWhole
            ? [number, AsOne([Oval(0, -30, 470, 470, Color.Ink), Oval(0, -30, 420, 420, Color.White, "#DDE6F5"), .. Enumerable.Range(0, 7).Select(i => (Speed: i * 20, Angle: (i - 3) * MathF.PI / 4)).Select(at => Text($"{at.Speed}", 58, 160 * MathF.Sin(at.Angle), 160 * MathF.Cos(at.Angle) - 30, 130, weight: 800)), needle, Oval(0, -30, 54, 54, Color.Ink)]), AsOne(Flat("glass", 0, -30, 150, 560, "#DDE6F5", 75), Oval(0, -260, 190, 190, Color.Red), bar), price, debt]
            : [number];
        var machine = Group("machine", 370, 90, 0, 0, isWhole ? [new ShowsItsGauge(), .. windows.Select(Later)] : [number]);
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
        return isShown ? machine : Later(machine);
    }

    public Node V5()
    {
        const ANIM_Sub_MODE up = ANIM_Sub_MODE.increase, down = ANIM_Sub_MODE.decrease;
        static Node Cake(int flies, params IEnumerable<IPiece?> with) => View(Place.Party, 1.3f, Mood.Day,
            [Pic("🎂", -560, -100, 720), .. InRows(flies, 3, 210, 150, -560, 180).Select(at => Pic("🪰", at.X, at.Y, 170).Wobbles(12, .3f)), .. with]);
        static Node Bread(float x, float size) => AsOne(Pic("🍞", x, -400 + size * .42f, size), Oval(x - size * .15f, -400 + size * .5f, size * .18f, size * .13f, "#7FB069"), Oval(x + size * .18f, -400 + size * .38f, size * .13f, size * .1f, "#7FB069"));
        static Node Rider(Pose pose, float x, float size = 1.5f) => Friend("fox", x, pose, size, -400);
        static Node Steam(float x, float y, int clouds) => AsOne(Enumerable.Range(0, clouds).Select(i => Pic("☁️", x + i % 2 * 110, y + i * 130, 230 + i * 90).Floating().Comes(i * .2f)));
        (string Line, ANIM_Sub_MODE Answer, ANIM_MODE Window, Node Seen, Node? Done)[] asked =
        [
            ("Four flies sit on the cake, and another one lands.", up, ANIM_MODE.NumberPanel_first,
                Cake(4, Pic("🪰", -60, 480, 190).Moves(-350, 330, .3f, 1.4f)), Cake(5)),
            ("Bear blows, and one fly leaves.", down, ANIM_MODE.NumberPanel_first,
                Cake(5, Friend("bear", -80, Pose.Shout, 1.1f)), Cake(4, Friend("bear", -80, Pose.Laugh, 1.1f), Pic("🪰", -800, 330, 170).Moves(-1100, 480, .3f, 1))),
            ("Well done! Now the whole machine is yours.", ANIM_Sub_MODE.stop, ANIM_MODE.NumberPanel,
                View(Place.Laboratory, 1.4f, Mood.Day, Friend("fox", -620, Pose.Clap, 1.4f, -420), Friend("mouse", -200, Pose.Clap, 1.2f, -420)), null),
            ("Fox races down the hill on his bike.", up, ANIM_MODE.speedPanel,
                View(Place.Hills, 1.5f, Mood.Day, Friend("fox", -620, Pose.RideABike, 1.35f, -250).Turned(-12).Moves(-380, -380, .2f, 1.6f)),
                View(Place.Hills, 2, Mood.Day, Rider(Pose.RideABike, -300, 1.6f).Feels(Feeling.Laughs), Pic("💨", -800, -200, 360), Pic("💨", -760, 130, 260))),
            ("A snail crosses the road! He must brake.", down, ANIM_MODE.speedPanel,
                View(Place.Street, 1.3f, Mood.Day, Friend("fox", -620, Pose.RideABike, 1.3f, -390).Feels(Feeling.Scared), Friend("snail", -30, Pose.Stand, .9f, -400)),
                View(Place.Street, 1.8f, Mood.Day, Friend("snail", -60, Pose.Wave, 1.5f, -420), Friend("fox", -600, Pose.RideABike, 1.25f, -390).Feels(Feeling.Tired))),
            ("Mum puts the soup on the cooker.", up, ANIM_MODE.therometer,
                View(Place.Kitchen, 1.3f, Mood.Day, Friend("mum", -480, Pose.Cook, 1.4f, -420)),
                View(Place.Kitchen, 1.7f, Mood.Day, Friend("mum", -560, Pose.Cook, 1.6f, -480).Feels(Feeling.Surprised), Steam(-190, 90, 3))),
            ("It's too hot! Dad carries the pot out into the snow.", down, ANIM_MODE.therometer,
                View(Place.Snow, 1.3f, Mood.Evening, Friend("dad", -420, Pose.Hold, 1.5f, -480, "🍲")),
                View(Place.Snow, 1.7f, Mood.Evening, Friend("dad", -560, Pose.Head, 1.4f, -450).Feels(Feeling.Surprised), Pic("🧊", -60, -220, 400), Friend("🐧", -60, Pose.Cheer, .5f, -30).Floating())),
            ("Everybody wants the last umbrella in the rain.", up, ANIM_MODE.priceCardPanel,
                View(Place.Street, 1.4f, Mood.Rain, Pic("☂️", -380, 190, 560).Floating().Wobbles(9, .3f), Friend("panda", -720, Pose.PointUp, 1.1f), Friend("rabbit", -390, Pose.Jump, 1), Friend("mouse", -70, Pose.PointUp, 1)),
                View(Place.Street, 1.8f, Mood.Rain, Friend("mouse", -380, Pose.Shelter, 1.7f, -420))),
            ("Nobody wants old bread. Look, the price has fallen!", down, ANIM_MODE.priceCardPanel,
                View(Place.Market, 1.4f, Mood.Day, Friend("panda", -640, Pose.Nose, 1.4f, -430).Feels(Feeling.Sour), Bread(-130, 440)),
                View(Place.Market, 1.7f, Mood.Day, Bread(-420, 760), Friend("🦆", -780, Pose.Cheer, .8f, -400), Friend("🐦", -420, Pose.Cheer, .6f, 190).Floating(), Friend("🦆", -30, Pose.Cheer, .8f, -400))),
            ("Fox borrows fifteen dollars for a new sign.", up, ANIM_MODE.debtCardPanel,
                View(Place.Beach, 1.3f, Mood.Day, Friend("owl", -720, Pose.Hold, 1.25f, holds: "💵"), Friend("fox", -230, Pose.Beg, 1.35f, -420)),
                View(Place.Beach, 1.7f, Mood.Day, Pic("🪧", -390, 10, 980), Pic("🍦", -390, 190, 330).Floating(), Friend("fox", -800, Pose.Cheer, .9f))),
            ("He washes Owl's windows, and she takes fifteen dollars off.", down, ANIM_MODE.debtCardPanel,
                View(Place.Garden, 1.3f, Mood.Day, Box(-400, 60, 1120, 900, 0, "#FFDCA8", "#F5BF80"), Window(-260, 120, Friend("owl", 0, Pose.Stand, .5f, -190)).Sized(1.8f), Pic("🫧", -240, 160, 420), Friend("fox", -720, Pose.Hold, 1.3f, -400, "🧽")),
                View(Place.Garden, 1.6f, Mood.Day, Box(-400, 60, 1120, 900, 0, "#FFDCA8", "#F5BF80"), Window(-400, 60, Friend("owl", 0, Pose.Cheer, .5f, -190)).Sized(2.6f), Pic("✨", -700, 350, 200), Pic("✨", -80, -190, 200))),
            ("The sun comes up over the desert.", up, ANIM_MODE.therometer,
                View(Place.Desert, 1.3f, Mood.Evening, Pic("☀️", -660, -60, 470).Moves(-660, 230, .3f, 1.5f), Friend("🐪", -300, Pose.Stand, 1.2f, -400)),
                View(Place.Desert, 1.7f, Mood.Day, Pic("☀️", -560, 170, 820).Floating(), Friend("🐪", -240, Pose.Sit, 1.4f, -400).Feels(Feeling.Tired), Crab(-760, Pose.Hold, .9f, -400, "🍦"))),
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
            cardTransList = [CardNode($"{up}", 320, 200, 780, 110), CardNode($"{down}", 320, 200, 780, -150)],
        };
        var (seen, done) = (WithEachQuestion(asked.Select(a => a.Seen)), Later(WithEachQuestion(asked.Select(a => a.Done ?? AsOne()))));
        foreach (var (card, arrow) in part.cardTransList.Zip(["⬆️", "⬇️"]))
        {
            card.With(Pic(arrow, 0, 46, 90))["face"]["text"].Get<Label>()!.FontSize = 58;
            card["face"]["text"].Position += new Vector2(0, -48);
            card["right"].Add(new ComesAlive { Waits = seen, Does = done, Stays = false });
        }
        var (finger, rest) = (Finger(), Group("rest", -170, -60, 0, 0));
        var demonstration = part.tutorTrans.Get<C12_L03_V5_tutorial>()!;
        (demonstration.firstObj,
            demonstration.secondObj, demonstration.offPosition,
            demonstration.cursorObj) = (part.cardTransList[0], part.cardTransList[1], rest, finger);
        return On(Place.Laboratory, Scene(part,
        [
            Friend("mouse", -480, Pose.Point, 1.6f, -470).FacingRight(),
            seen,
            done,
            part.tutorTrans,
            part.questionTrans,
            part.questionTrans1,
            .. part.cardTransList,
            rest,
            finger,
        ]));
    }
}
