/*
 * Builds three games about numbers and telephones. V6 gives sentences with a word to read, V7
 * hides numbers behind the doors of a dark street, and V8 asks ten questions with things to touch,
 * and ends with a party. They work alike: there is a look that waits and a look that plays once
 * the answer is found, and names tie the answer to its picture or its place. V6 also uses the
 * words of V4, and the pictures for zero and wrong are the constants which the lesson's own words
 * use.
 */
namespace Kestova.Camps;

// Numbers and telephones where one doesn't look for them: at the camp fire, in the dark forest, and at Grandma's party.
public sealed partial class C2_L10
{
    // Everybody needs the phone.
    public Node V6()
    {
        // Made twice on the classroom page, once without a mark while the question waits and once
        // with the cross when it is solved.
        static Node Sum(Node? mark = null) => Panel("board", 80, 60, 720, 420, "#2F7D5C", Text("2+2=10", 150, 0, 90, 700, 200, Color.White, weight: 800), mark);
        // In ToRead the word in brackets is the one to be read, and the next text holds the two
        // wrong choices. After the place and the zoom, the first node is the picture that waits
        // and the rest is what comes when the word is read; so a waiting picture of several pieces
        // has to be wrapped in AsOne, or its second piece would count as part of the answer. Each
        // word in brackets and each wrong choice needs its picture in WithPictures at the end,
        // where the five of the lesson come from words.
        return AskOnPages(Place.CampSite, "mei",
            ToRead("How many cakes are left for Fox? Oh no, [zero]!", "two, ten", "No cake! Sorry, Fox.", new(Place.Kitchen), 1.3f,
                Friend("fox", -230, Pose.Hold, 1.35f, Feet, "plate").Feels(Feeling.Hungry),
                Friend("fox", -560, Pose.Hold, 1.2f, Feet, "plate").Feels(Feeling.Cries), ClayLetters.Clay("0/cheers/sad/#FF9A3C", 130, Feet, 620).Comes(.1f)),
            ToRead("I want to phone Frog. What's her [number]?", "cake, house", "<by=🐸>It's one, two, three, four. Call me!", new(Place.River), 1.2f,
                Friend("mei", -230, Pose.Ask, 1.3f, Feet),
                Flat("water", 0, -400, 1960, 460, "#7CC4F0", 0),
                AsOne(SideBySide(4, 340).Select((x, i) => AsOne(Oval(x - 280, -260, 325, 190, "#7FCB6B", "#4C9A4E"), Text($"{i + 1}", 170, x - 280, -265, 200, 180, Color.White, weight: 800)))),
                Friend("🐾🐸", -790, Pose.Jump, 1.1f, -200).Moves(230, -170, .1f, 1.2f).Does(Pose.Cheer, 1.3f)),
            ToRead("Pip misses Grandma. She wants to [call] her.", "answer, wash", "<by=pip>Hello, Grandma? It's me, Pip!", new(Place.Bedroom, Mood.Evening), 1.4f,
                Friend("pip", -230, Pose.SitOnTheGround, 1.4f, Feet).Feels(Feeling.Sad),
                Friend("pip", -300, Pose.Phone, 1.45f, Feet).Feels(Feeling.Happy), Pic("❤️", 130, 270, 230).Comes(.3f)),
            ToRead("Grandma's phone is ringing. She has to [answer] it.", "call, ring", "<by=grandma>Hello, Pip! How are you?", new(Place.LivingRoom), 1.3f,
                AsOne(Friend("grandma", -560, Pose.Ears, 1.2f, Feet).Feels(Feeling.Surprised), Pic("phone rings", 90, -90, 520).Wobbles(10, .3f).Wobbles(10, 1)),
                Friend("grandma", -230, Pose.Phone, 1.3f, Feet).Feels(Feeling.Laughs)),
            ToRead("Two and two is ten? No, that's [wrong]!", "right, zero", "Two and two is four, Zarir.", new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.3f,
                AsOne(Sum(), Friend("zarir", -620, Pose.Point, 1.15f, Feet).FacingRight().Feels(Feeling.Proud)),
                Sum(Pic(Wrong, 0, -110, 180).Comes(.1f)), Friend("zarir", -620, Pose.Stand, 1.15f, Feet).Feels(Feeling.Shy)),
            ToRead("Bear is asleep! His phone has to [ring]!", "sleep, wash", "Ring, ring! Good morning, Bear!", new(Place.CampSite, Mood.Evening), 1.4f,
                AsOne(Friend("bear", -270, Pose.SleepInBed, 1.35f, Feet), Near("stool", 370, -340, 280), Pic("☎️", 370, -165, 230)),
                Friend("bear", -460, Pose.WakeUp, 1.25f, Feet), Box(150, -370, 400, 220, 30, "#B98258", "#7A5236"), Oval(150, -265, 400, 90, "#F0CFA0", "#DDB27C"), Pic("phone rings", 150, -40, 520).Wobbles(12, .1f).Wobbles(12, .7f)))
            .WithPictures([.. words, ("ring", "phone rings"), ("two", "2️⃣"), ("ten", "🔟"), ("cake", "🍰"), ("house", "🏠"), ("wash", "🧼"), ("right", "✅"), ("sleep", "💤")]);
    }

    // Grandma's street in the dark. Each door has its number, and opens when that is found: then one sees who lives there.
    public Node V7()
    {
        // Measures of a house before it is scaled: its width and the height of its door. size and
        // lower then bring the whole house into the street. Houses stand (366 + 14) * .83 = 315.4
        // apart, so the six reach from -788.5 to 788.5. The order in X puts the first number third
        // from the left and the third one at the far left. X, the roofs and the tiles have six
        // entries each, so a seventh number would need one more in all of them.
        const float wide = 366, door = -110, size = .83f, lower = -63;
        // A home is a whole view of its own and not just what fits into the door. What stands on a
        // plank has to match its top: the mice are at 72 and -313, because the planks lie at 55
        // and -330 and are 34 thick.
        static Node Inside(Place place, params IEnumerable<Node> there) => View(place, Mood.Evening, 1.4f, 0, 60, there).Bare();
        (string Name, Sprite Picture, string Says, string Asks, Color Wall, Node Looks, Node Home)[] street =
        [
            ("zero", Zero, "Zero! Oh no, no bananas!", "No bananas! Which number is that?", "#7C6FB8", Pic("monkey sits", 10, -95, 300),
                Inside(Place.Kitchen, Monkey(-330, Pose.Shrug, 1.5f, -480).Feels(Feeling.Sad), Fridge(420, -420).Opened())),
            ("three", "3️⃣", "Three! Three bears in one bed.", "One, two, … and then? Find it.", "#5F7FC4", Friend("bear", 10, Pose.Wave, .62f, -235),
                Inside(Place.Bedroom, [.. SideBySide(3, 520).Select((x, i) => AsOne(Pic("pillow", x, 40, 620), Friend("bear", x, Pose.Stand, 1.25f - i * .15f, -430, wears: "nightcap").Feels(Feeling.Asleep))), Duvet(0, -350, 1800, 420, Color.Red)])),
            ("phone", "☎️", "Hello? Here I am!", "Ring, ring! Where is the phone?", "#B8475A", Pic("hedgehog sits", 10, -95, 300),
                Inside(Place.LivingRoom, Pic("☎️", 0, -130, 760).Wobbles(7, .1f).Wobbles(7, .7f), Friend("🦔", 0, Pose.Cheer, .95f, 62))),
            ("seven", "7️⃣", "Seven! Seven cakes for Pip.", "I live at number seven. Find it!", "#C48A5A", Friend("grandma", 10, Pose.Wave, .62f, -235),
                Inside(Place.Kitchen, [Friend("grandma", 0, Pose.Cheer, 1.5f, -430).Feels(Feeling.Happy), Plank(0, -400, 1960, 270), .. SideBySide(7, 250).Select((x, i) => Pic("🧁", x, -160, 250).Comes(.1f + i * .1f))])),
            ("ten", "🔟", "Ten! Ten little mice.", "Five and five! Which number is it?", "#5D9A8C", Pic("mouse sits", 10, -105, 280),
                Inside(Place.LivingRoom, [Plank(0, 55, 1500, 34), Plank(0, -330, 1500, 34), .. InRows(10, 5, 290, 385, 0, 0).Select((at, i) => Friend("🐁", at.X, i % 2 == 0 ? Pose.Sit : Pose.Cheer, 1.3f, at.Y > 0 ? 72 : -313))])),
        ];
        // Nobody asks for the radio, so the phone isn't the only thing among numbers.
        Word[] numbers = [.. street.Select(s => new Word(s.Name, s.Picture, s.Says, s.Asks)), new("radio", "📻")];
        // Nobody finds the doors by going along the street.
        static float X(int i) => (new[] { 2, 4, 0, 3, 1, 5 }[i] - 2.5f) * (wide + 14) * size;
        // The number has to hang on the door of its house, so the door's height goes through the
        // same scaling and shift as the house: -110 * .83 - 63 = -154.3.
        var search = SearchWithTorch(numbers, Place.Street).Placed([.. numbers.Select((number, i) => (number.Text, X(i), door * size + lower, 270 * size))]);
        // Each home waits until its door is opened, and leaves after 3.2 so that the search can go
        // on. The order is that of the street, which the Zip below relies on.
        Node[] homes = [.. street.Select(s => Later(s.Home.Leaves(3.2f)))];
        // Gives each found number its open door and names the home that comes alive with it. The
        // door hangs on something that has a scale of its own, so size is divided by that scale:
        // at .5 it would be 1.66, and .5 * 1.66 is .83 again, just like the house. The scale is
        // read here, after Placed has put the numbers in their places. The radio isn't in the
        // street list and gets no open door.
        search.InTheLight([.. street.Zip(homes, (s, home) => (s.Name, Group("open door", 0, 0, 0, 0, new ComesAlive { Does = home },
            AsOne(Glow(0, 0, 620), Box(0, 0, 290, 480, 40, "#FFF6D0", "#FFC766"), s.Looks, Box(-150, -12, 50, 500, 12, "#C98A55", "#8F5A36"))).Sized(size / search[s.Name].Scale.X)))]);
        // The homes are added after the numbers so that they lie over them, and they take no
        // touches themselves.
        foreach (var home in homes) search.Add(home).Touchable = false;
        // Five walls come from the street and the sixth is for the radio's house. House and X get
        // the same index as the number in Placed, which keeps each number on its own door.
        return search.Lying(AsOne([Pic("🌕", 190, 440, 170), .. street.Select(s => s.Wall).Append("#C75F8E").Select((wall, i) => House(i, wall).Sized(size).At(X(i), lower))]));

        // No two have the same roof.
        static Node House(int i, Color wall)
        {
            // The outlines start from the eaves at 0, and their y gets smaller towards the top.
            // All are 400 wide, which lets them stand out 17 on each side of a wall of 366.
            string[] roofs =
            [
                "M -200 0 L 0 -190 L 200 0 Z",
                "M -200 0 C -200 -230 200 -230 200 0 Z",
                "M -200 0 L -130 -130 H 130 L 200 0 Z",
                "M -200 0 L -120 -200 L 200 0 Z",
                "M -200 0 Q -40 -50 0 -230 Q 40 -50 200 0 Z",
                "M -200 0 L -200 -60 L 0 -170 L 200 -60 L 200 0 Z",
            ];
            Color[] tiles = ["#E2704F", "#5FA8D8", "#F2B84B", "#8C6BD0", "#5DB075", "#D9688F"];
            // The order matters, as later pieces cover earlier ones. The chimney comes first so
            // that the roof hides its foot. The wall ends at -50 + 320 = 270 and the roof sits at
            // 262, so no gap shows between them. The door frame reaches up to 135 and the window
            // begins at 150.
            return AsOne(
                Box(110, 330, 50, 150, 8, "#B9705A", "#8E5142"),
                Box(0, -50, wide, 640, 16, wall.Lighter(.45f), wall.Lighter(.1f)),
                Cut(roofs[i], 24, tiles[i], tiles[i].Darker(.15f)).At(0, 262),
                Box(0, door - 5, 310, 500, 44, "#FFFFFF", "#D9D3E8"),
                Box(0, door - 10, 280, 480, 36, tiles[i].Darker(.1f), tiles[i].Darker(.3f)),
                Oval(112, door - 170, 30, 30, "#FFD65A", "#D99A2E"),
                Box(0, 195, 130, 90, 16, "#FFF1B8", "#FFC766").Edged(10, Color.White));
        }
    }

    // Three large things on each page, and what is found plays there.
    public Node V8()
    {
        // What is given as then takes the place of the number once it is found. Where the number
        // should stay in sight, then has to bring it again, as "three" does beside the river. A
        // key that is only a wrong choice has nothing there.
        static Node Key(string name, Sprite number, float x, params IEnumerable<IPiece?> then) => Spot(name, x, -130, 390, 390, Pic(number, x, -130, 380).Floating(), then);
        // For those who are on the page but aren't the answer: they stand, and nothing plays.
        static Node Who(string who, float x, float size = 1.1f) => Spot(who, x, -150, 420, 580, Friend(who, x, Pose.Stand, size, NearFeet));
        // With a mark the text moves from 50 to -70, which makes room for the mark at 290.
        static Node Sum(string line, Node? mark = null) => Panel("board", -440, 210, 800, 250, "#2F7D5C", Text(line, 150, mark is null ? 50 : -70, 0, 690, 170, Color.White, weight: 800), mark);
        // x is the place of the first duck and not the middle of the row: two from -760 sit at
        // -760 and -530.
        static Node Ducks(int count, float x, float y) => AsOne(Enumerable.Range(0, count).Select(i => Pic("duck sits", x + i * 230, y, 400)));

        // These are made before the pages because each is used twice: it stands on its page, and
        // Instead names it as the one to give way when the answer plays. It must be the same node
        // in both places; a second one made alike would leave the first standing next to its
        // double.
        Node monkey = Monkey(-600, Pose.Hold, 1.3f, NearFeet, "plain-bowl"), pip = Friend("pip", -600, Pose.Ask, 1.4f, NearFeet), zarir = Friend("zarir", -740, Pose.Point, 1, NearFeet).FacingRight().Feels(Feeling.Proud),
            mobile = AsOne(Near("stool", 370, -330, 300), Pic("📱", 370, -120, 210).Wobbles(10, .3f).Wobbles(10, 1)), ringing = Pic("phone rings", 370, -130, 280).Wobbles(10, .3f).Wobbles(10, 1), counts = Friend("fox", -600, Pose.Count, 1.3f, NearFeet), proud = Friend("fox", -740, Pose.Cheer, 1, NearFeet).Feels(Feeling.Proud);
        // The second text of a page is the answer, and has to be the name of a Spot or Key on that
        // page. Two pages write out QuestionPage because Or is called on them, which a bare new(…)
        // doesn't allow. What plays starts from where the waiting things were: the three laughing
        // ducks begin at -790 and go on by 230, just like Ducks(3, -790, -40), and each splashes
        // .6 after it starts to jump.
        var quiz = AskOnPages(Place.LivingRoom, "pip",
            new("Ring, ring! Answer the phone, Grandma!", "grandma", View(Place.LivingRoom, 1.4f, 0, 60,
                Who("mei", -640),
                Near("stool", 370, -330, 300), ringing,
                Spot("grandma", 40, -130, 560, 600,
                    Friend("grandma", 40, Pose.Stand, 1.25f, NearFeet),
                    new Instead { of = ringing }, Friend("grandma", 40, Pose.Phone, 1.45f, NearFeet).Feels(Feeling.Laughs)),
                Who("mum", 680))),
            new("The monkey has no bananas. How many?", "zero", View(Place.Jungle, 1.3f, 0, 60,
                monkey, Key("three", "3️⃣", 340),
                // It makes a good swing.
                Key("zero", Zero, -80, new Instead { of = monkey }, Oval(-80, -20, 560, 700, Color.Clear).Edged(90, Color.Orange), Monkey(-80, Pose.Sit, 1.05f, -290).Feels(Feeling.Laughs).Wobbles(9, .2f).Wobbles(9, 1)),
                Key("ten", "🔟", 760))),
            new("Pip wants to talk to me. What does she need?", "phone", View(Place.Bedroom, 1.5f, 200, 60,
                pip, Other("radio", "📻", -90, -230, 380),
                Spot("phone", "📱", 730, -220, 420, new Instead { of = pip }, Friend("pip", -600, Pose.Phone, 1.4f, NearFeet).Feels(Feeling.Happy),
                    Smartphone(690, 0, 1.05f, new(Place.Kitchen), Friend("fox", 0, Pose.Phone, 1, -330).Feels(Feeling.Laughs))),
                Other("book", "📗", 320, -240, 360)).Bare()),
            new QuestionPage("Two and two is ten? No! That's …", "wrong", View(new(Place.Classroom) { Without = Furnishing.Blackboard }, 1.3f, 0, 60,
                Sum("2+2=?"), zarir, Key("right", "✅", 260),
                Key("wrong", Wrong, 710, new Instead { of = zarir }, Sum("2+2=10", Pic(Wrong, 290, 0, 150, new PopUp())), Friend("zarir", 720, Pose.Shrug, 1.3f, NearFeet).Feels(Feeling.Shy)))).Or(Key("zero", Zero, 0)),
            new("One, two, … What comes next?", "three", View(Place.River, 1.2f, 0, 60,
                Ducks(2, -760, -200), Key("seven", "7️⃣", -40), Key("ten", "🔟", 360),
                Key("three", "3️⃣", 760, Pic("3️⃣", 760, -130, 380).Floating(), Pic("duck laughs", 750, 700, 420).Moves(750, 230, .1f, .4f).Wobbles(12, .6f)))),
            new("One, two, three, four! What are they?", "numbers", View(Place.Playground, 1.3f, 200, 60,
                Other("letters", "🔤", 20, -150, 460),
                Spot("numbers", -620, -130, 480, 480, Pic(Digits, -620, -150, 480).Floating(),
                    AsOne(Enumerable.Range(1, 4).Select(i => ClayLetters.Clay($"{i}/cheers/glad", i * 185 - 1010, -390 + i % 2 * 150, 400).Bobs(0, 110, i * .15f).Bobs(0, 110, .7f + i * .15f)))),
                Other("colours", "🎨", 680, -190, 440))),
            new("Three, two, one, … What comes next?", "zero", View(Place.Night, 1.2f, 0, 60,
                counts, Key("four", "4️⃣", 340), Key("eight", "8️⃣", 760),
                Key("zero", Zero, -80, new Instead { of = counts }, Pic(Zero, -80, -130, 380).Floating(), Pic("🚀", -560, -80, 620).Floating().Moves(-100, 250, .3f, 1).Sounds("fx:whoosh", .3f), Pic("💨", -700, -260, 420).Comes(.4f)))),
            new("It's for you, Bear! Say hello!", "bear", View(Place.Kitchen, 1.4f, 200, 60,
                Who("grandma", -620), mobile,
                Spot("bear", 30, -150, 420, 580, Friend("bear", 30, Pose.Stand, 1.2f, NearFeet), new Instead { of = mobile }, Friend("bear", -60, Pose.Phone, 1.4f, NearFeet).Feels(Feeling.Hungry),
                    Smartphone(420, 30, .95f, new(Place.Meadow), Friend("panda", 0, Pose.Hold, .95f, -330, "🍯").Feels(Feeling.Laughs))),
                Who("mouse", 680, 1.25f))),
            new("Count the little ducks. How many?", "three", View(Place.Bathroom, 1.3f, 0, 60,
                Ducks(3, -790, -40), Near("long bath", -560, -250, 760), Plank(-560, 196, 560, 28), Pic("🐸", -680, 290, 180), Pic("🐸", -440, 290, 180), Key("two", "2️⃣", 370),
                Key("three", "3️⃣", -20, Pic("3️⃣", -20, -130, 380).Floating(),
                    AsOne(Enumerable.Range(0, 3).Select(i => Pic("duck laughs", i * 230 - 790, -40, 400).Bobs(0, 330, .1f + i * .2f).Sounds("fx:splash", .7f + i * .2f)))),
                Key("five", "5️⃣", 760)).Bare()),
            new QuestionPage("One and one is two! Yes, that's …", "right", View(Place.SchoolYard, Mood.Evening, 1.3f, 0, 60,
                Sum("1+1=?"), proud, Key("wrong", Wrong, 710),
                Key("right", "✅", 260, new Instead { of = proud }, Sum("1+1=2", Pic("✅", 290, 0, 150, new PopUp())), Friend("fox", 180, Pose.Laugh, 1.35f, NearFeet)))).Or(Key("zero", Zero, 0)));
        // The view is the end of the game, with the cake from the questions' last guest of honour:
        // Fox blows, and his puff of air comes at 1.4.
        return WithCounter(quiz, View(Place.Garden, Mood.Night, 1.3f, 0, 60,
                Pic("🎂", -40, -120, 700),
                Friend("fox", -630, Pose.Shout, 1.3f, NearFeet).FacingRight(), Pic("💨", -330, 30, 260).Comes(1.4f),
                Friend("grandma", 450, Pose.Clap, 1.2f, NearFeet),
                Friend("pip", 780, Pose.Cheer, 1, NearFeet)))
            .Ends("pip", "Thank you, Grandma! Blow, Fox, blow!");
    }
}
