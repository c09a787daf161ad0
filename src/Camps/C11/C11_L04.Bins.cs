using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What goes where, and who has been there already.
public sealed partial class C11_L04
{
    const string Blanket = "blanket on the grass";

    [ModuleInitializer]
    internal static void PaintTheBlanket() => Sprite.Paint(Blanket, 768, canvas =>
    {
        // Its far side is narrower.
        canvas.Translate(384, 750);
        canvas.Concat(SKMatrix.Identity with { Persp1 = -.0004f });
        using var paint = new SKPaint { IsAntialias = true, Color = (Color)"#FFF3D6" };
        canvas.ClipRoundRect(new(SKRect.Create(-376, -1010, 752, 1010), 30), antialias: true);
        canvas.DrawPaint(paint);
        paint.Color = (Color)"#F0687870";
        for (var i = 0; i < 10; i++)
        {
            canvas.DrawRect(-376 + i * 168, -1010, 80, 1010, paint);
            canvas.DrawRect(-376, -1010 + i * 180, 752, 90, paint);
        }
    });

    public Node V6()
    {
        (string Name, Sprite Picture, string Line, float Size)[] things =
        [
            ("newspaper", "📰", "Yesterday's news.", 1.1f),
            ("letter", "💌", "A love letter! Who wrote it?", 1),
            ("cardboard", PictureOf("cardboard"), "The home of a fridge.", 1.25f),
            ("ticket", "🎫", "The film was great.", 1),
            ("paper bag", "🛍️", "It's torn, but still pretty.", 1.1f),
            ("banana", "🍌", "Careful, don't slip!", 1.05f),
            ("apple", WormApple, "A worm was faster than you.", .9f),
            ("bread", "🍞", "It's as hard as a stone.", 1.05f),
            ("fish", "🐟", "Quick, hold your nose!", 1.1f),
            ("egg", "🥚", "Only the shell is left.", .85f),
        ];
        const float size = 222;
        int[] lying = [5, 0, 8, 3, 6, 1, 9, 2, 7, 4];
        var part = new C11_L04_V6 { isTutorial = true };
        Tell(part, [.. things.Select(t => t.Line)]);
        // Bear has moved into the brown one.
        Node Taker(string name, float x, int first, bool takes) => Group(name, x, -40, 470, 600,
        [
            new Shape { Color = Color.Clear },
            takes ? new SlotPanel { acceptTypeList = [.. Enumerable.Range(first, 5).Select(i => (Item.ItemType)i)] } : null,
            Group("bin", 0, 40, 0, 0, name == "food" ? Open(name, 0, 560, BearIn(560, Pose.Mouth, Feeling.Yummy)) : Open(name, 0, 560, In("📰", -110, 70, 230, 12), In("✉️", 110, 70, 220, -12))),
            Text(name, 66, 0, -290, 400, 76, Color.White, weight: 800),
            // What is thrown in stays to be seen, and on Bear's head there is room for a lot.
            .. takes ? things.Select((t, i) => Later($"got {t.Name}", Pic(t.Picture, (i % 5 - 2) * 92, (name == "food" ? 425 : 360) + i % 2 * 50, 150 * t.Size).Floating().Turned(i * 37 % 50 - 25))) : [],
        ]);
        static Node Lawn() => Landscape(new(Place.Garden, Mood.Evening), 1.9f, 0, 420);
        Node Number(Color colour, Sprite sign, float y) => Group("number", y * 1.9f, 0, 200, 110,
            Pic(sign, -50, 0, 80),
            Text("0", 84, 44, 0, 110, 100, colour, weight: 800));
        var (right, wrong) = (Number(Color.Green, "👍", 60), Number(Color.Red, "👎", -60));
        (part.correct_text, part.wrong_text) = (right["text"], wrong["text"]);
        (part.firstObj, part.secondObj) = (Taker("paper", -690, 1, takes: false), Taker("food", 690, 6, takes: false));
        part.movingObjs = [Pic("✉️", -160, -150, 300).Floating(), Pic("🥕", 190, -150, 300).Floating()];
        part.cursorObj = Finger();
        return On(Place.Garden, Scene(part,
            Group("demonstration", 0, 0, World.Width, World.Height,
            [
                Lawn(),
                part.firstObj,
                part.secondObj,
                .. part.movingObjs,
            ]),
            Later(Group("exercise", 0, 0, World.Width, World.Height,
            [
                Lawn(),
                Taker("paper", -690, 1, takes: true),
                Taker("food", 690, 6, takes: true),
                Panel("board", 0, 440, 480, 130, Color.White, right, wrong),
                // What is left of the party lies on a blanket.
                Stretched(Blanket, 0, 0, 1010, 780),
                .. new[] { 3, 4, 3 }.SelectMany((count, row) => SideBySide(count, size - 2).Select(x => new Vector2(x, 240 - row * 220))).Select((at, i) => Group(things[lying[i]].Name, at.X, at.Y, size, size,
                    new Shape { Color = Color.Clear },
                    new Item_C11_L04 { itemType = (Item.ItemType)(lying[i] + 1) },
                    Pic(things[lying[i]].Picture, 0, 0, (size - 15) * things[lying[i]].Size))),
            ])),
            part.cursorObj));
    }

    public Node V9()
    {
        Node reads = Friend("grandpa", -560, Pose.Drink, 1.35f, Feet, "☕"), cat = Friend("🐈", -520, Pose.Sit, 1.3f, Feet), worker = Friend("owl", 20, Pose.Think, 1.4f, Feet),
            sits = Friend("jun", -560, Pose.Think, 1.35f, Feet), wet = Letter("old/sad", -560, -140, 560);
        var quiz = AskOnPages(Place.Station, "bear",
            new("What lies everywhere after a party?", "rubbish", View(Place.Party, 1.5f, Mood.Evening, Friend("owl", -620, Pose.Head, 1.4f, Feet),
                Other("cake", "🎂", -220, -180, 420),
                Spot("rubbish", 280, -120, 560, 560, Pic(Rubbish, 280, -120, 620), Open("food", 280, 600, BearIn(600, Pose.Cheer, Feeling.Happy), In(Rubbish, 0, 450, 230))),
                Other("balloon", "🎈", 780, 0, 430)), "Rubbish! Leave some room for me, please."),
            new("Glass here, paper there. What's Owl doing?", "sort", View(Place.Street, 1.4f, Mood.Evening,
                Spot("sleep", -620, -150, 460, 480, Friend("fox", -640, Pose.SitOnTheGround, 1.1f, Feet).Feels(Feeling.Asleep), Friend("fox", -640, Pose.SitOnTheGround, 1.1f, Feet).Feels(Feeling.Asleep)),
                Spot("sort", 260, -60, 1080, 680, AsOne(Open("glass", -80, 460), Friend("owl", 260, Pose.Shrug, 1.4f, Feet), Open("paper", 620, 460)),
                    Open("glass", -80, 460, In(Bottle, 0, 90, 280)), Friend("owl", 260, Pose.Clap, 1.4f, Feet), Open("paper", 620, 460, BearIn(460, Pose.Cheer, Feeling.Surprised)))), "She sorts glass, paper … and me!"),
            new("It's thick and brown, and your parcel is made of it.", "cardboard", View(Place.Room, 1.5f, Mood.Night, cat,
                Spot("cardboard", 100, -110, 560, 560, Pic(Cardboard, 100, -110, 620), new Instead { of = cat },
                    Friend("bear", 240, Pose.Stand, 1, -190).Floating().Feels(Feeling.Asleep), Friend("🐈", -30, Pose.Sit, .9f, -90).Floating(), Pic("open-box", 100, -180, 700)),
                Other("bottle", Bottle, 700, -180, 420)), "Cats love cardboard. And so do bears."),
            new("The jam is gone, and now flowers live here. What did we do with the jar?", "use again", View(Place.Kitchen, 1.6f, Mood.Day, Friend("mei", -600, Pose.Point, 1.4f, Feet).FacingRight(),
                Spot("use again", 0, -40, 460, 700, Pic(UseAgain, 0, -40, 740), Pic(UseAgain, 0, -40, 740), Friend("🐝", 250, Pose.Cheer, .7f, 220).Floating().Comes(.2f), Friend("bear", 430, Pose.Nose, 1.4f, Feet).Comes(.4f)),
                Other("broken", "broken-plate", 820, -260, 260)), "We use it again. Mmm, it still smells of jam."),
            new("There's a fish with the letters! What's that?", "mistake", View(Place.Street, 1.6f, Mood.Rain, Friend("fox", -560, Pose.Shelter, 1.35f, Feet),
                Spot("mistake", 120, -60, 640, 640, Open("paper", 120, 620, In("✉️", -150, 80, 260), In("🐟", 10, 210, 420, 50), In("✉️", 160, 80, 260)), Open("paper", 120, 620, In("✉️", -200, 80, 240), Friend("bear", 0, Pose.Eat, 1.1f, -210, "🐟").Floating())),
                Other("heart", "💌", 730, -200, 380)), "It's a mistake. But a tasty one!"),
            new("Ten right answers out of ten! What do you get?", "score", View(Place.Classroom, 1.5f, Mood.Day, sits,
                Spot("score", 60, -20, 600, 600, Pic(Score, 60, -20, 680).Floating(), Pic(Score, 60, 20, 700).Floating().Wobbles(8, .1f), new Instead { of = sits }, Friend("jun", -540, Pose.Jump, 1.35f, Feet)),
                Other("sock", Holed, 690, -190, 420)), "A score of a hundred! I've got a hundred dreams."),
            new("Three arrows run in a circle: old paper, new paper. What do we do?", "recycle", View(Place.Laboratory, 1.5f, Mood.Evening, wet,
                Spot("recycle", 100, -20, 600, 640, Pic("♻️", 100, -20, 700).Floating(), new Instead { of = wet }, Pic("♻️", 100, -20, 700).Floating().Turns(-360, .1f, 1.4f), Letter("new/happy", 100, 0, 430).Floating().Comes(.7f)),
                Other("ball", "⚽", 740, -220, 340)), "We recycle it. The old letter is young again!"),
            new("Grandpa reads it at breakfast, and then it's a hat.", "newspaper", View(Place.Park, 1.5f, Mood.Day, reads,
                Spot("newspaper", 60, -130, 500, 520, Pic("📰", 60, -130, 560), new Instead { of = reads }, Friend("grandpa", -440, Pose.Laugh, 1.3f, Feet, wears: "paper-hat"), Friend("bear", 250, Pose.Wave, 1.3f, Feet, wears: "paper-hat").Comes(.2f)),
                Other("egg", "🥚", 720, -220, 330)), "Mine has the weather on it!"),
            new("Jun's rocket was made of it. What do we need for another one?", "cardboard", View(Place.Playground, 1.4f, Mood.Evening, Friend("jun", -620, Pose.Ask, 1.35f, Feet),
                Other("jar", "🫙", -220, -210, 350),
                Spot("cardboard", 270, -110, 580, 580, Pic(Cardboard, 270, -110, 620), AsOne(Pic("cardboard-rocket", 270, 20, 880).Floating(), Pic("🐻", 270, 8, 215).Floating()).Bobs(0, 60, .3f)),
                Other("can", "🥫", 800, -230, 310)), "Lots of cardboard! Three, two, one …"),
            new("Bear was in the brown bin. What was that?", "mistake", Garden(1.5f, Mood.Night, worker, Pic(Moonlight, 520, 60, 1400).Floating(),
                Spot("mistake", 520, -60, 620, 700, Open("food", 520, 620, BearIn(620)), Open("food", 520, 620, BearIn(620, Pose.WakeUp)), Pic("💤", 800, 330, 200).Floating().Leaves(.6f)),
                Other("bed", "🛏️", -560, -180, 520)), "A mistake! But it's the best bed in town."));
        // The bins have wheels, after all.
        return WithCounter(quiz, View(Place.Station, 1.3f, Mood.Evening, AsOne(
                Pic("🚂", -690, -150, 560),
                Open("food", -200, 420, BearIn(420, Pose.Wave, Feeling.Happy)), Open("glass", 170, 420, Friend("fox", 0, Pose.Cheer, .75f, -150).Floating()),
                Open("paper", 540, 420, Friend("rabbit", 0, Pose.Wave, .7f, -150).Floating()), Open("metal", 910, 420, Friend("panda", 0, Pose.Cheer, .75f, -150).Floating()),
                Pic("💨", -560, 290, 260).Floating()).At(160, 0).Moves(-60, 0, .3f, 4)))
            .Ends("owl", "All aboard! Next stop: a new life!");
    }
}
