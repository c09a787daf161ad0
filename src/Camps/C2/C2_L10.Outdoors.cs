using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Numbers and telephones where one doesn't look for them: at the camp fire, in the dark forest, and at Grandma's party.
public sealed partial class C2_L10
{
    // Everybody needs the phone.
    public Node V6()
    {
        const float foot = -400;
        static Node Sum(Node? mark = null) => Panel("board", 80, 60, 720, 420, "#2F7D5C", Text("2+2=10", 150, 0, 90, 700, 200, Color.White, weight: 800), mark);
        return AskOnPages(Place.CampSite, "mei",
            ToRead("How many cakes are left for Fox? Oh no! [zero]!", "ring, call", "No cake! Sorry, Fox.", new(Place.Kitchen), 1.3f,
                Friend("fox", -230, Pose.Hold, 1.35f, foot, "plate").Feels(Feeling.Hungry),
                Friend("fox", -560, Pose.Hold, 1.2f, foot, "plate").Feels(Feeling.Cries), Text("0", 640, 150, 40, 600, 700, Color.Orange, weight: 800).Comes(.1f)),
            ToRead("I want to phone Frog. What's her [number]?", "wrong, ring", "It's one, two, three, four. Call me!", new(Place.River), 1.2f,
                Friend("mei", -230, Pose.Ask, 1.3f, foot),
                Friend("🐾🐸", -600, Pose.Cheer, 1.1f, foot), Pic("🔢", 90, 0, 620).Floating().Comes(.1f)),
            ToRead("Pip misses Grandma. She wants to [call] her.", "answer, zero", "Hello, Grandma? It's me, Pip!", new(Place.Bedroom, Mood.Evening), 1.4f,
                Friend("pip", -230, Pose.SitOnTheGround, 1.4f, foot).Feels(Feeling.Sad),
                Friend("pip", -300, Pose.Phone, 1.45f, foot).Feels(Feeling.Happy), Pic("❤️", 130, 270, 230).Floating().Comes(.3f)),
            ToRead("Grandma's phone is ringing. She has to [answer] it.", "number, wrong", "Hello, Pip! How are you?", new(Place.LivingRoom), 1.3f,
                AsOne(Friend("grandma", -560, Pose.Ears, 1.2f, foot).Feels(Feeling.Surprised), Pic("phone rings", 90, -90, 520).Wobbles(10, .3f).Wobbles(10, 1)),
                Friend("grandma", -230, Pose.Phone, 1.3f, foot).Feels(Feeling.Laughs)),
            ToRead("Two and two is ten? No, that's [wrong]!", "call, number", "Two and two is four, Zarir.", new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.3f,
                AsOne(Sum(), Friend("zarir", -620, Pose.Point, 1.15f, foot).FacingRight().Feels(Feeling.Proud)),
                Sum(Pic("❌", 0, -110, 180).Comes(.1f)), Friend("zarir", -620, Pose.Stand, 1.15f, foot).Feels(Feeling.Shy)),
            ToRead("Bear is still asleep! His phone has to [ring].", "answer, zero", "Ring, ring! Good morning, Bear!", new(Place.CampSite, Mood.Evening), 1.4f,
                Friend("bear", -230, Pose.SleepInBed, 1.35f, foot),
                Friend("bear", -460, Pose.WakeUp, 1.25f, foot), Pic("phone rings", 150, -90, 560).Wobbles(12, .1f).Wobbles(12, .7f)));
    }

    // It rings somewhere in the dark.
    public Node V7() => SearchWithTorch(
    [
        new("phone", "☎️", "Hello? Here I am!", "Ring, ring! Where is the phone?"),
        new("three", "3️⃣", "It's a three.", "One, two, … and then? Find it."),
        Taught("zero", "It's a zero.", "No bananas! Which number is that?"),
        new("seven", "7️⃣", "It's a seven.", "Find the number of Grandma's house."),
        new("ten", "🔟", "It's a ten.", "Five and five! Which number is it?"),
    ], Place.Forest).Placed(
        ("phone", -690, -190, 330),
        ("three", -330, 265, 300),
        ("zero", -170, -155, 300),
        ("seven", 300, 45, 305),
        ("ten", 770, 230, 300))
        .InTheLight(
            ("phone", Friend("🦔", 0, Pose.Cheer, .42f, 90).Floating()),
            ("three", AsOne(SideBySide(3, 110).Select(x => Friend("🐦", x, Pose.Stand, .3f, 100).Floating()))),
            ("zero", Friend("🐒", 10, Pose.Sit, .6f, 90).Feels(Feeling.Sad).Floating()),
            ("seven", Friend("grandma", 400, Pose.Wave, .9f, -580)),
            ("ten", Friend("🦉", 0, Pose.Stand, .46f, 105).Floating()))
        .Lying(AsOne(
            InMoonlight(Pic("scenery/cottage", 300, 0, 860)),
            InMoonlight(Pic("🧺", -170, -240, 330)),
            Stroke("M -1000 -60 C -800 -140 -500 -90 -120 -130", 46, "#4A4470", "#322D55"),
            Stroke("M 1000 -60 C 900 -90 800 -70 600 -90", 46, "#4A4470", "#322D55")));

    static Node InMoonlight(Node piece)
    {
        piece.Get<Picture>()!.Color = "#7C86C8";
        return piece;
    }

    // Everybody has something to do with numbers, and the telephone rings.
    public Node V8()
    {
        static Node Number(Sprite number, float x, float y, float size = 190) => Pic(number, x, y, size).Floating();
        static Node Telephone() => Pic("☎️", -60, -175, 230);
        static Node Grandma(Pose does) => Friend("grandma", -290, does, .9f, -390);
        static Node Monkey(Pose does) => Friend("🐵", 235, does, .75f, 470).Turned(180).Floating();
        static Node Pip(Pose does) => Friend("pip", 330, does, .9f, -400, does == Pose.Hold ? "📱" : null);
        static Node Sum(string line) => AsOne(
            Stroke("M 590 40 L 530 330 M 730 40 L 790 330", 22, "#B97B4B"),
            Panel("sum", 660, 50, 330, 250, "#2F7D5C", Text(line, 66, 0, 30, 300, 90, Color.White, weight: 800), Pic("❌", 0, -55, 100)));
        static Node Ducks() => Group("ducks", 690, -300, 0, 0, SideBySide(3, 125).Select(x => Pic("🐥", x, 0, 130)));
        static Node Balloon() => AsOne(Cord(Color.White, 6, new(-25, 190), new(-25, 260)), Pic("🎈", -5, 340, 190).Floating(), Number("🔢", -25, 115, 170));
        return Closing(new CardQuizPart().LooksFor(Place.Garden,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => Landscape(new(Place.Garden, i < 4 ? Mood.Day : i < 8 ? Mood.Evening : Mood.Night), 1.2f, 0, 40))),
                Stroke("M 1000 -470 C 700 -520 300 -400 -60 -470", 56, "#9A6A4C", "#6E4434"),
                Pic("scenery/bough", 90, 470, 600).Floating(),
                Host(),
                Table(-60, Ground, 260, 120),
            ],
            [
                Playing("answer", -210, -140, 420, 460,
                    AsOne(Grandma(Pose.Stand), Telephone()),
                    Grandma(Pose.Phone).Feels(Feeling.Happy),
                    Telephone().Wobbles(9, .05f, .08f).Wobbles(9, .35f, .08f)),
                Playing("call", 330, -170, 230, 440, Pip(Pose.Hold), Pip(Pose.Phone), Pic("🦊", 450, 90, 140).Comes(.3f)),
                Playing("zero", 260, 250, 330, 400,
                    AsOne(Monkey(Pose.Shrug).Feels(Feeling.Sad), Number("0️⃣", 395, 230, 170)),
                    Monkey(Pose.Shoulders).Feels(Feeling.Cries),
                    Number("0️⃣", 395, 230, 170).Bobs(0, 50, .1f)),
                Playing("wrong", 660, 50, 340, 250, Sum("2+2=10"), Sum("2+2=10").Wobbles(7, .1f).Wobbles(7, .7f)),
                Playing("three", 700, -240, 420, 260,
                    AsOne(Number("3️⃣", 860, -130, 170), Ducks()),
                    Number("3️⃣", 860, -130, 170).Bobs(0, 60, .1f),
                    Ducks().Bobs(0, 70, .1f, .2f).Bobs(0, 70, .8f, .2f)),
                Playing("numbers", -25, 225, 200, 410, Balloon(), Balloon().Bobs(0, 90, .1f, .5f)),
            ],
            ("Ring, ring! Who can answer?", "answer"),
            ("The monkey has no bananas. How many?", "zero"),
            ("Pip wants to talk to Fox.", "call"),
            ("Two and two is ten? No! That's …", "wrong"),
            ("One, two, … What comes next?", "three"),
            ("One, two, three, four! What are they?", "numbers"),
            ("Two, one, … What comes last?", "zero"),
            ("It's for you, Grandma! Say hello!", "answer"),
            ("Count the little ducks. How many?", "three"),
            ("Look at the green board! Oh no, it's …", "wrong")), Grows.Cake)
            .Ends("pip", "Thank you, Grandma! Blow, Fox, blow!");
    }
}
