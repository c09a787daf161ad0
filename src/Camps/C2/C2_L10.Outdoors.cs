/*
 * Builds three games about numbers and telephones. V6 asks for the missing word in six sentences,
 * V7 hides five things in a dark forest to be found with a torch, and V8 asks ten questions that
 * are answered by choosing something in the picture. V6 and V8 hand their pages to AskOnPages and
 * keep small local functions for pieces that come back. In V7 the names, from "phone" to "ten",
 * link each thing to its place and to whoever appears in its light, so a name has to be changed in
 * all three lists.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Numbers and telephones where one doesn't look for them: at the camp fire, in the dark forest, and at Grandma's party.
public sealed partial class C2_L10
{
    // Everybody needs the phone.
    public Node V6()
    {
        // One height for the feet of the large friends, so that they stay on the same ground when
        // the picture before the answer gives way to the one after.
        const float foot = -400;
        // Makes a new board at each call, since one is needed before the answer and another after
        // it. The second call adds the cross, and without a mark null is handed on to Panel. Sum
        // and cross are placed from the middle of the board, so they move with it.
        static Node Sum(Node? mark = null) => Panel("board", 80, 60, 720, 420, "#2F7D5C", Text("2+2=10", 150, 0, 90, 700, 200, Color.White, weight: 800), mark);
        // The word in brackets is the right one, and the string after it names the two wrong ones:
        // [zero] stands against "ring" and "call". The six answers are zero, number, call, answer,
        // wrong and ring, each asked once. The first node after the zoom is the picture for
        // before, and the rest belongs to afterwards, so Grandma and her ringing phone are joined
        // by AsOne. The classroom leaves out its own blackboard because Sum brings one.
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
                Friend("bear", -460, Pose.WakeUp, 1.25f, foot), Box(150, -370, 400, 220, 30, "#B98258", "#7A5236"), Oval(150, -265, 400, 90, "#F0CFA0", "#DDB27C"), Pic("phone rings", 150, -40, 520).Wobbles(12, .1f).Wobbles(12, .7f)));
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
            Stroke("M 1000 -60 C 900 -90 800 -70 600 -90", 46, "#4A4470", "#322D55"))).In(Mood.Evening);

    /// <summary>
    /// Gives a picture the bluish colour of the night and hands back the same node, so it can be
    /// wrapped around a Pic where that is made. The piece must have a Picture: for one without it,
    /// Get would give null and setting the colour would throw. The two paths are strokes and get
    /// their dark colours directly.
    /// </summary>
    static Node InMoonlight(Node piece)
    {
        piece.Get<Picture>()!.Color = "#7C86C8";
        return piece;
    }

    // Three large things on each page, and what is found plays there.
    public Node V8()
    {
        // It has to be a const, because Who is a static local function and could not use an
        // ordinary local variable. It lies 30 lower than in V6.
        const float foot = -430;
        // A number or sign to choose, with whatever shall play when it is the right one. A wrong
        // Key is given nothing in then. Where the number should still be seen afterwards, then has
        // to show it again, as the Keys for "three" do, and the "zero" beside the rocket. The
        // "zero" on the monkey's page leaves it out, because an orange ring takes its place as a
        // swing.
        static Node Key(string name, Sprite number, float x, params IEnumerable<IPiece?> then) => Spot(name, x, -130, 390, 390, Pic(number, x, -130, 380).Floating(), then);
        // The name of the friend is the name of the Spot too, so it can be compared with a page's
        // answer. The area stays the same when size changes: the mouse is drawn at 1.25 and has no
        // more room than the bear.
        static Node Who(string who, float x, float size = 1.1f) => Spot(who, x, -150, 420, 580, Friend(who, x, Pose.Stand, size, foot));
        // The same board is built twice on its pages, first plain and then with the cross. Both
        // calls must get the same line, or the sum would change when the second board covers the
        // first.
        static Node Sum(string line, Node? mark = null) => Panel("board", -440, 60, 800, 420, "#2F7D5C", Text(line, 160, 0, 80, 760, 200, Color.White, weight: 800), mark);
        // The ducks stand 230 apart, counted from the left one: two from -760 are at -760 and
        // -530. The count has to fit the question, as the children count them: two where three
        // comes next, three where they ask how many.
        static Node Ducks(int count, float x, float y) => AsOne(Enumerable.Range(0, count).Select(i => Pic("🐥", x + i * 230, y, 260).Floating()));

        // These five are kept in variables because each is needed twice on its page: as a piece of
        // the view, and as the one that Instead replaces when the answer is found. Instead must
        // point to the very node in the view, so a second Friend with the same values would not
        // do.
        Node sad = Friend("🐵", -600, Pose.Shrug, 1.3f, foot).Feels(Feeling.Sad), pip = Friend("pip", -600, Pose.Ask, 1.4f, foot), zarir = Friend("zarir", -740, Pose.Point, 1, foot).FacingRight().Feels(Feeling.Proud),
            rocket = Pic("🚀", -560, -80, 620).Floating(), proud = Friend("fox", -740, Pose.Cheer, 1, foot).Feels(Feeling.Proud);
        // The answer of each page must be the name of one of its Spots, whichever way that is
        // made: "grandma" is a plain Spot, "zero" a Key. The two pages with a board offer just
        // "right" and "wrong", the others three things. Pieces outside a Spot, such as the ducks
        // or the monkey, belong to the question and cannot be the answer. In the scenes with a
        // Smartphone the friend at the other end is drawn within its screen, so the positions
        // there count from the screen and not from the room.
        var quiz = AskOnPages(Place.LivingRoom, "pip",
            new("Ring, ring! Who can answer?", "grandma", View(new(Place.LivingRoom), 1.4f, 0, 60,
                Other("cake", "🎂", -640, -240, 420),
                Spot("grandma", 40, -130, 560, 600,
                    AsOne(Friend("grandma", -80, Pose.Ears, 1.25f, foot), Pic("☎️", 230, -280, 330).Wobbles(9, .3f).Wobbles(9, 1)),
                    Friend("grandma", 40, Pose.Phone, 1.45f, foot).Feels(Feeling.Laughs)),
                Other("fish", "goldfish-bowl", 680, -240, 420))),
            new("The monkey has no bananas. How many?", "zero", View(new(Place.Jungle), 1.3f, 0, 60,
                sad, Key("three", "3️⃣", -80),
                // It makes a good swing.
                Key("zero", "0️⃣", 340, new Instead { of = sad }, Oval(340, -20, 560, 700, Color.Clear).Edged(90, Color.Orange), Friend("🐵", 340, Pose.Sit, 1.05f, -290).Feels(Feeling.Laughs).Floating().Wobbles(9, .2f).Wobbles(9, 1)),
                Key("ten", "🔟", 760))),
            new("Pip wants to talk to Fox.", "phone", View(new(Place.Bedroom), 1.5f, 200, 60,
                pip, Other("banana", "🍌", -90, -230, 380),
                Spot("phone", "📱", 320, -220, 420, new Instead { of = pip }, Friend("pip", -600, Pose.Phone, 1.4f, foot).Feels(Feeling.Happy),
                    Smartphone(320, 0, 1.05f, new(Place.Kitchen), Friend("fox", 0, Pose.Phone, 1, -330).Feels(Feeling.Laughs))),
                Other("shoe", "👟", 740, -240, 380)).Bare()),
            new("Two and two is ten? No! That's …", "wrong", View(new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.3f, 0, 60,
                Sum("2+2=10"), zarir, Key("right", "✅", 260),
                Key("wrong", "❌", 710, new Instead { of = zarir }, Sum("2+2=10", Pic("❌", 0, -110, 200, new PopUp())), Friend("zarir", 560, Pose.Shrug, 1.3f, foot).Feels(Feeling.Shy)))),
            new("One, two, … What comes next?", "three", View(new(Place.River), 1.2f, 0, 60,
                Ducks(2, -760, -250), Key("seven", "7️⃣", -40),
                Key("three", "3️⃣", 360, Pic("3️⃣", 360, -130, 380).Floating().Bobs(0, 90, .1f), Pic("🐥", 370, 700, 330).Floating().Moves(370, 200, .1f, .4f).Wobbles(12, .6f)),
                Key("ten", "🔟", 760))),
            new("One, two, three, four! What are they?", "numbers", View(new(Place.Playground), 1.3f, 200, 60,
                Other("letters", "🔤", -620, -150, 460),
                Spot("numbers", 20, -130, 480, 480, Pic("🔢", 20, -150, 480).Floating(),
                    AsOne(Enumerable.Range(1, 4).Select(i => ClayLetters.Clay($"{i}/cheers/glad", i * 310 - 760, -390 + i % 2 * 130, 480).Bobs(0, 110, i * .15f).Bobs(0, 110, .7f + i * .15f)))),
                Other("flowers", "💐", 680, -190, 460))),
            new("Two, one, … What comes last?", "zero", View(new(Place.Night), 1.2f, 0, 60,
                rocket, Key("four", "4️⃣", -80), Key("eight", "8️⃣", 760),
                Key("zero", "0️⃣", 340, new Instead { of = rocket }, Pic("0️⃣", 340, -130, 380).Floating(), Pic("🚀", -560, -80, 620).Floating().Moves(-100, 250, .3f, 1).Sounds("fx:whoosh", .3f), Pic("💨", -700, -260, 420).Comes(.4f)))),
            new("It's for you, Grandma! Say hello!", "grandma", View(new(Place.Kitchen), 1.4f, 200, 60,
                Who("bear", -620),
                Spot("grandma", 30, -150, 420, 580, Friend("grandma", 30, Pose.Stand, 1.2f, foot), Friend("grandma", -60, Pose.Phone, 1.4f, foot).Feels(Feeling.Surprised),
                    Smartphone(420, 30, .95f, new(Place.Sea), Friend("grandpa", 0, Pose.Phone, .95f, -330).Feels(Feeling.Laughs))),
                Who("mouse", 680, 1.25f))),
            new("Count the little ducks. How many?", "three", View(new(Place.Bathroom), 1.3f, 0, 60,
                Ducks(3, -790, -60), Near("long bath", -560, -250, 760), Key("two", "2️⃣", -20),
                Key("three", "3️⃣", 370, Pic("3️⃣", 370, -130, 380).Floating(),
                    AsOne(Enumerable.Range(0, 3).Select(i => Pic("🐥", i * 230 - 790, -60, 260).Floating().Bobs(0, 330, .1f + i * .2f))), Pic("💦", -560, 130, 420).Comes(.5f).Sounds("fx:splash", .5f)),
                Key("five", "5️⃣", 760)).Bare()),
            new("Look at the green board! Oh no, it's …", "wrong", View(new(Place.SchoolYard, Mood.Evening), 1.3f, 0, 60,
                Sum("1+1=11"), proud, Key("right", "✅", 710),
                Key("wrong", "❌", 260, new Instead { of = proud }, Sum("1+1=11", Pic("❌", 0, -110, 200, new PopUp())), Friend("fox", 330, Pose.Laugh, 1.35f, foot)))));
        // The finale is a view of its own and not an eleventh page, so it asks nothing. Fox shouts
        // towards the cake, and the puff of air comes 1.4 after the start, so that he seems to
        // blow.
        return WithCounter(quiz, View(new(Place.Garden, Mood.Night), 1.3f, 0, 60,
                Pic("🎂", 60, -120, 700),
                Friend("fox", -560, Pose.Shout, 1.3f, foot).FacingRight(), Pic("💨", -260, 30, 260).Floating().Comes(1.4f),
                Friend("grandma", 650, Pose.Clap, 1.25f, foot)))
            .Ends("pip", "Thank you, Grandma! Blow, Fox, blow!");
    }
}
