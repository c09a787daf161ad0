using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Numbers and telephones where one doesn't look for them: at the camp fire, in the dark forest, and at Grandma's party.
public sealed partial class C2_L10
{
    // Each word calls somebody to the fire.
    public Node V6() => ReadTheCard(
    [
        (Taught("zero", "Zero cakes! Sorry, Fox!"), Friend("fox", -350, Pose.SitOnTheGround, .95f, -390).Feels(Feeling.Sad).Behind(Pic("plain-bowl", 0, 0, 0), 1, .8f)),
        (Taught("number", "It's my number. Call me!"), Group("frog", -60, -130, 250, 330, Friend("🐾🐸", 0, Pose.Sit, .8f, -165), Pic("🔢", 0, -75, 170).Floating())),
        (Taught("call", "Pip wants to call Grandma."), Friend("pip", 190, Pose.Phone, .9f, -395)),
        // She is far away.
        (Taught("answer", "Grandma can answer the phone."), Friend("grandma", 385, Pose.Phone, .42f, -130)),
        (Taught("wrong", "Two and two is ten? Wrong!"), Group("sum", 620, -150, 270, 330,
            Friend("zarir", 0, Pose.Stand, .68f, -165).Feels(Feeling.Shy),
            Panel("board", 0, -75, 250, 170, "#2F7D5C", Text("2+2=10", 58, 0, 25, 240, 80, Color.White, weight: 800), Pic("❌", 0, -42, 76)))),
        (new("ring", "phone rings", "Ring, ring! Good morning, Bear!", ""), Friend("bear", 830, Pose.WakeUp, .72f, -385)),
    ], Landscape(new(Place.CampSite, Mood.Evening) { Without = Furnishing.Fire }, 1.2f, 60, 60), Pic("soft light", 60, -150, 1300).Floating());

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
