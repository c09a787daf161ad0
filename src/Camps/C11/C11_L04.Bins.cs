using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What goes where, and who has been there already.
public sealed partial class C11_L04
{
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
                part.firstObj,
                part.secondObj,
                .. part.movingObjs,
            ]),
            Later(Group("exercise", 0, 0, World.Width, World.Height,
            [
                Taker("paper", -690, 1, takes: true),
                Taker("food", 690, 6, takes: true),
                Panel("board", 0, 440, 480, 130, Color.White, right, wrong),
                // What is left of the party lies on a blanket.
                Box(0, 20, 900, 690, 60, "#FFF3D6", "#FBE6C4"), .. SideBySide(4, 225).Select(x => Flat("stripe", x, 20, 90, 690, "#F58A8A55", 0)), .. SideBySide(3, 225).Select(y => Flat("stripe", 0, 20 + y, 900, 90, "#F58A8A55", 0)),
                .. new[] { 3, 4, 3 }.SelectMany((count, row) => SideBySide(count, size - 2).Select(x => new Vector2(x, 240 - row * 220))).Select((at, i) => Group(things[lying[i]].Name, at.X, at.Y, size, size,
                    new Shape { Color = Color.Clear },
                    new Item_C11_L04 { itemType = (Item.ItemType)(lying[i] + 1) },
                    Pic(things[lying[i]].Picture, 0, 0, (size - 15) * things[lying[i]].Size))),
            ])),
            part.cursorObj));
    }

    public Node V9()
    {
        Node reads = Friend("grandpa", -560, Pose.Drink, 1.15f, Feet, "☕"), cat = Friend("🐈", -520, Pose.Sit, 1.2f, Feet), tidy = Friend("owl", -600, Pose.Head, 1.15f, Feet), worker = Friend("owl", 0, Pose.Think, 1.2f, Feet), sits = Friend("jun", -600, Pose.Think, 1.15f, Feet), proud = Friend("fox", -560, Pose.Stand, 1.2f, Feet);
        var quiz = AskOnPages(Place.Station, "bear",
            new("What lies everywhere after a party?", "rubbish", View(Place.Party, 1.3f, Mood.Day, tidy,
                Other("cake", "🎂", -190, -190, 380), Spot("rubbish", 290, -150, 520, 520, Pic(Rubbish, 290, -150, 540), Open("food", 290, 560, BearIn(560, Pose.Cheer, Feeling.Happy), In(Rubbish, 0, 430, 230))), Other("balloon", "🎈", 780, -40, 400)), "Rubbish! Leave some room for me, please."),
            new("Glass here, paper there. What's Owl doing?", "sort", View(Place.Street, 1.2f, Mood.Day,
                Spot("sleep", -600, -230, 460, 340, Friend("fox", -600, Pose.Sleep, .95f, Feet), Friend("fox", -600, Pose.Sleep, .95f, Feet)),
                Spot("sort", 260, -60, 1080, 680, AsOne(Open("glass", -60, 430), Friend("owl", 260, Pose.Shrug, 1.2f, Feet), Open("paper", 580, 430)),
                    Open("glass", -60, 430, In(Bottle, 0, 90, 260)), Friend("owl", 260, Pose.Clap, 1.2f, Feet), Open("paper", 580, 430, BearIn(430, Pose.Cheer, Feeling.Surprised)))), "She sorts glass, paper … and me!"),
            new("It's thick and brown, and your parcel is made of it.", "cardboard", View(Place.Room, 1.4f, Mood.Day, cat,
                Spot("cardboard", 100, -130, 560, 560, Pic(Cardboard, 100, -130, 580), Pic("open-box", 100, -190, 640), new Instead { of = cat }, Friend("🐈", 0, Pose.Sit, 1, -150).Floating(), Friend("bear", 240, Pose.Stand, .9f, -190).Floating().Feels(Feeling.Asleep), Pic("📦", 100, -230, 560)),
                Other("bottle", Bottle, 690, -180, 400)), "Cats love cardboard. And so do bears."),
            new("The jam is gone, and now flowers live here. What did we do with the jar?", "use again", View(Place.Kitchen, 1.5f, Mood.Day, Friend("mei", -600, Pose.Point, 1.15f, Feet).FacingRight(),
                Spot("use again", 60, -50, 460, 700, Pic(UseAgain, 60, -50, 720), Pic(UseAgain, 60, -50, 720), Friend("🐝", 330, Pose.Cheer, .7f, 200).Floating().Comes(.2f), Friend("bear", 470, Pose.Nose, 1.15f, Feet).Comes(.4f)),
                Other("broken", "broken-plate", 800, -240, 280)), "We use it again. Mmm, it still smells of jam."),
            new("There's a fish with the letters! What's that?", "mistake", View(Place.Street, 1.6f, Mood.Day, proud,
                Spot("mistake", 100, -60, 640, 640, Open("paper", 100, 600, In("✉️", -150, 80, 260), In("🐟", 10, 210, 420, 50), In("✉️", 160, 80, 260)), Open("paper", 100, 600, In("✉️", -200, 80, 240), Friend("bear", 0, Pose.Eat, 1.07f, -204, "🐟").Floating())),
                Other("heart", "💌", 720, -200, 380)), "It's a mistake. But a tasty one!"),
            new("Ten right answers out of ten! What do you get?", "score", View(Place.Classroom, 1.4f, Mood.Day, sits,
                Spot("score", 100, -30, 600, 560, Pic(Score, 100, -30, 640).Floating(), Pic(Score, 100, 20, 680).Floating().Wobbles(8, .1f), new Instead { of = sits }, Friend("jun", -560, Pose.Jump, 1.2f, Feet)),
                Other("sock", Holed, 720, -200, 380)), "A score of a hundred! I've got a hundred dreams."),
            new("Three arrows run in a circle: old paper, new paper. What do we do?", "recycle", View(Place.Laboratory, 1.3f, Mood.Day, Friend("panda", -600, Pose.Hold, 1.15f, Feet, "📰"),
                Spot("recycle", 100, -30, 600, 600, Pic("♻️", 100, -30, 620).Floating(), Pic("♻️", 100, -30, 620).Floating().Turns(-360, .1f, 1.4f), Pic("📖", 100, -30, 260).Floating().Comes(.8f)),
                Other("ball", "⚽", 730, -220, 340)), "We recycle it. Yesterday's news is a new book!"),
            new("Grandpa reads it at breakfast, and then it's a hat.", "newspaper", View(Place.Garden, 1.6f, Mood.Day, reads,
                Spot("newspaper", 60, -130, 500, 520, Pic("📰", 60, -130, 540), new Instead { of = reads }, Friend("grandpa", -480, Pose.Laugh, 1.2f, Feet, wears: "paper-hat"), Friend("bear", 230, Pose.Wave, 1.2f, Feet, wears: "paper-hat").Comes(.2f)),
                Other("egg", "🥚", 700, -220, 330)), "Mine has the weather on it!"),
            new("Jun's rocket was made of it. What do we need for another one?", "cardboard", View(Place.Park, 1.3f, Mood.Evening, Friend("jun", -640, Pose.Ask, 1.1f, Feet),
                Other("jar", "🫙", -250, -210, 350), Spot("cardboard", 230, -120, 560, 560, Pic(Cardboard, 230, -130, 580), Pic("cardboard-rocket", 230, 20, 860).Floating().Bobs(0, 60, .3f), Friend("bear", 230, Pose.Wave, .5f, 60).Floating().Comes(.4f)), Other("can", "🥫", 780, -220, 330)), "Lots of cardboard! Three, two, one …"),
            new("Bear was in the brown bin. What was that?", "mistake", View(Place.Garden, 1.4f, Mood.Night, worker,
                Spot("mistake", 520, -60, 620, 700, Open("food", 520, 600, BearIn(600)), Open("food", 520, 600, BearIn(600, Pose.WakeUp)), Pic("💤", 800, 330, 200).Floating().Leaves(.6f)),
                Other("bed", "🛏️", -560, -190, 480)), "A mistake? No, the best bed in town!"));
        return WithCounter(quiz, View(Place.Station, 1.1f, Mood.Day,
                Open("paper", -640, 430, BearIn(430, Pose.Wave, Feeling.Happy)), Open("glass", -210, 430, Friend("fox", 0, Pose.Cheer, .75f, -150).Floating()), Open("food", 220, 430, Friend("rabbit", 0, Pose.Wave, .7f, -150).Floating()), Open("metal", 650, 430, Friend("panda", 0, Pose.Cheer, .75f, -150).Floating())))
            .Ends("owl", "All aboard! Next stop: a new life!");
    }
}
