/*
 * Builds four scenes of a lesson about feeding animals: a told story, a page for each word, a quiz
 * and a talk in pictures. Each scene method takes no arguments and returns a finished tree of
 * nodes. V1, V2 and V3 also make a part object, which runs the scene later, and fill its lists
 * before handing it to Scene. Text, sound and pictures are tied together by their index, so an
 * entry added, removed or moved in one list has to be followed in the lists beside it. The static
 * helpers draw what several pages need and keep no state.
 */
namespace Kestova.Camps;

// Fox brings everybody the wrong lunch, and looks for honey that isn't far.
public sealed partial class C3_L16
{
    /// <summary>
    /// Only the food grows and rises with high; the dish keeps its measure. With size 290 and high
    /// 1.1 the dish is 290 wide and 87 tall, while the food is about 198 large and sits about 77
    /// above y. Tall food therefore needs a larger high, or it sinks into the dish.
    /// </summary>
    static Node Plate(Sprite food, float x, float y, float size, float high = 1) => AsOne(
        Oval(x, y - size * .1f, size, size * .3f, Color.White, "#D5DEEC").Edged(10, "#BFE0FF"),
        Pic(food, x, y + size * .24f * high, size * .62f * high).Floating());

    /// <summary>
    /// The cloth is 430 tall and its middle lies 215 below y, so its upper edge meets the middle of
    /// the table top. The top comes last in the list and covers that seam. Whoever changes the
    /// height of the cloth has to change both 215s to half of it.
    /// </summary>
    static Node LongTable(float y, Color cloth) => AsOne(
        Flat("cloth", 0, y - 215, 2300, 430, cloth, 30),
        AsOne(SideBySide(9, 230).Select(x => Flat("stripe", x, y - 215, 110, 426, "#FFF3DC58", 0))),
        Flat("table", 0, y, 2300, 46, "#FFF3DC", 22));

    // They sit behind one long table.
    static IEnumerable<Node> AtTheTable(Feeling[] feels, Pose does, params Sprite[] foods)
    {
        // This order is the key to both arguments: feels[i] and foods[i] belong to guests[i].
        // Grass, meat, bone, honey serves all four wrongly; meat, bamboo, honey, bone puts it
        // right. There must be a feeling for each of the four, and no more foods than guests,
        // since places has only four entries.
        string[] guests = ["🦁", "panda", "bear", "🐶"];
        // The whole row moves 180 to the left because the fox stands at x 770 on both pages that
        // use this table.
        float[] places = [.. SideBySide(guests.Length, 370).Select(x => x - 180)];
        // Guests come first, then the table, then the plates, so that the table hides the guests'
        // lower halves and the plates stand on top of it. Another order would break the impression
        // of sitting behind it.
        return
        [
            .. guests.Select((guest, i) => Friend(guest, places[i], does, 1.1f, -360).Feels(feels[i]).Looks(0, 8)),
            LongTable(-170, "#FF9F9F"),
            .. foods.Select((food, i) => Plate(food, places[i], -160, 290, 1.1f)),
        ];
    }

    /// <summary>
    /// Tells the story from one list, told, in which each entry holds the voice, the lines and the
    /// page of a section. The text, the clips, the phrases and the pictures are all drawn from it,
    /// so they agree in number and order. Where things come one by one, the delay is counted from
    /// the index: the four foods the fox thinks of appear at 1.8, 2.4, 3.0 and 3.6 seconds, and
    /// each pop has the same delay as its picture.
    /// </summary>
    public Node V1()
    {
        var part = new C3_L16_V1();
        // In the order of the guests at the table. Each feeling is the one that the same animal
        // has on its own page before, so the lion is still bored and the dog still sad.
        Feeling[] nobodyEats = [Feeling.Bored, Feeling.Worried, Feeling.Surprised, Feeling.Sad];
        (string Voice, string[] Lines, Node Page)[] told =
        [
            ("fox", ["It's feeding time!", "I can feed the animals today!"], View(Place.Zoo, 1.4f, -200,
                Box(560, -190, 40, 480, 14, "#A9704A", "#7F5236"),
                Clock(12, 0, 560, 190, 460),
                Friend("fox", -230, Pose.Hold, 1.5f, -540, "🪣").Feels(Feeling.Proud),
                Pic(grass, -740, -180, 380), Pic(Meat, 330, -310, 260), Pic(Honey, 620, -250, 280))),
            // Everybody has a corner of the zoo that looks like home.
            ("fox", ["Here comes Lion.", "Here you are, Lion! Grass!"], View(Place.Desert, Mood.Day, 1.5f, 200, 60,
                Friend("🦁", 1250, Pose.Stand, 1.6f, -560).Moves(300, -560, 0, 1.2f).Feels(Feeling.Bored, 2.6f).Looks(-6, 8, 2.6f),
                Friend("fox", -580, Pose.Explain, 1.1f, -400),
                Plate(grass, -110, -270, 480, 1.4f).Comes(2.2f))),
            // It is larger than he is.
            ("fox", ["Here comes Panda.", "Meat for you, Panda!"], View(Place.Jungle, Mood.Day, 1.5f, -200, 60,
                Friend("panda", -1250, Pose.Stand, 1.2f, -400).Moves(-430, -400, 0, 1.2f).Feels(Feeling.Worried, 2.4f).Looks(8, -3, 2.4f),
                Friend("fox", 400, Pose.Carry, 1.15f, -400, Meat).Feels(Feeling.Happy))),
            ("fox", ["Hello, Bear!", "Here is your bone."], View(Place.Mountains, Mood.Day, 1.5f, 300, 60,
                Friend("bear", 240, Pose.Wave, 1.7f, -660).Gets(Bone, 1.8f).Feels(Feeling.Surprised, 2),
                Friend("fox", -560, Pose.Explain, 1.05f, -400))),
            ("fox", ["And Dog!", "You can have the honey."], View(Place.Garden, Mood.Day, 1.5f, 0, 60,
                Friend("🐶", -430, Pose.Stand, 1.5f, -540).Feels(Feeling.Sad, 1.6f),
                Friend("fox", 640, Pose.Cheer, 1.1f, -400),
                Pic(Honey, 200, -170, 500).Comes(1),
                Pic("three bees", 200, 230, 300).Comes(1.3f).Bobs(-60, 30, 2).Bobs(60, 30, 2.8f))),
            ("fox", ["Why is nobody eating?", "Aren't you hungry?"], View(Place.Zoo, 1.3f, 0, 60,
            [
                Friend("fox", 770, Pose.Shrug, 1.1f, -360).Feels(Feeling.Worried),
                .. AtTheTable(nobodyEats, Pose.Stand, grass, Meat, Bone, Honey),
            ])),
            ("mei", ["Fox! The lion can't eat grass!", "Where is the meat?"], View(Place.Desert, Mood.Evening, 1.7f, 200, 60,
                Friend("🦁", 400, Pose.Refuse, 1.6f, -560).Feels(Feeling.Angry).Behind(Pic(grass, 0, 0, 0).Turned(180), .36f, .3f),
                Pic(grass, 90, -330, 330),
                Friend("mei", -430, Pose.Point, 1.5f, -560))),
            ("fox", ["Oh! Now I can see it!", "Meat, bamboo, honey and a bone!"], View(Place.Zoo, Mood.Evening, 1.6f, -100,
            [
                Friend("fox", 0, Pose.Cheer, 1.4f, -360),
                Table(0, -450, 1240, 260),
                .. new (Sprite Food, float X, float Y)[] { (Meat, -435, -90), (bamboo, -145, -70), (Honey, 145, -85), (Bone, 435, -90) }
                    .Select((f, i) => Pic(f.Food, f.X, f.Y, 250).Comes(1.8f + i * .6f).Sounds("fx:pop", 1.8f + i * .6f)),
            ])),
            ("panda", ["Thank you, Fox! Yum, yum!", "Now I can eat all day!"], View(Place.Zoo, Mood.Evening, 1.3f, 100, 60,
            [
                Friend("fox", 770, Pose.Cheer, 1.1f, -360).Feels(Feeling.Proud),
                .. AtTheTable([Feeling.Chews, Feeling.Yummy, Feeling.Chews, Feeling.Yummy], Pose.Clap, Meat, bamboo, Honey, Bone),
                new Confetti(),
            ])),
        ];
        // The lines are joined with a space into one text for each section. The clips below are
        // made from the same joined text, so both have to be joined alike.
        part.contentList = [.. told.Select(t => string.Join(' ', t.Lines))];
        part.clipList = [.. told.Select(t => Spoken(string.Join(' ', t.Lines), t.Voice))];
        // The lines stay apart here, because PacedIntro brings them piece by piece. The index i
        // tells Paced which section they belong to, and it has to match the sectionNo that the
        // part counts.
        part.phrases = [.. told.Select((t, i) => Paced(i, t.Lines))];
        // Each picture takes the place of the one before, which comes back when a child turns back.
        part.itemsList = [.. told.Select((t, i) =>
        {
            // The part doesn't put a section away when it moves on, since its EndSection does
            // nothing; this takes care of the page before. It names that page and not the layer
            // around it, as the layer is what the part itself shows and hides. The first page has
            // nothing before it, and told[i - 1] would fail there.
            if (i > 0) t.Page.Add(new Instead { of = told[i - 1].Page });
            return Later(new Node("layer") { With = { t.Page } }.Fill());
        })];
        // The layers are made to be shown later, so the first one has to be shown by hand for the
        // scene to open with a picture.
        part.itemsList[0].Show();
        return Scene(part, part.itemsList);
    }

    // Each of them eats somewhere else.
    public Node V2()
    {
        // The sentences come from Words, and the clips are made from contentList, which therefore
        // has to be filled first.
        var part = new IntroMultiPart { contentList = [.. Words.Select(w => w.Sentence)] };
        part.clipList = Spoken(part.contentList);
        // The node that Playing makes goes by the name given as food, and what it shows when it
        // plays hangs under "right". The first argument after the backdrop is the picture before
        // the meal, and all that follow it belong to the meal. For the lion and the bear both
        // pictures have the same place and size, so the animal doesn't jump when one replaces the
        // other.
        static Node Meal(string food, Backdrop where, Node hungry, params IEnumerable<IPiece?> eats) => Page(where, Playing(food, 0, -40, 1200, 760, hungry, eats));
        Node[] meals =
        [
            Meal("panda", new(Place.Forest),
                Friend("panda", -260, Pose.SitOnTheGround, 1.5f, -400),
                Friend("panda", -260, Pose.Eat, 1.5f, -420, bamboo).Feels(Feeling.Chews), AsOne(SideBySide(3, 190).Select((x, i) => Pic(bamboo, 480 + x, -170, 430).Leaves(2.2f + i * .7f)))),
            Meal("bamboo", new(Place.Jungle, Mood.Evening),
                Pic(bamboo, 0, 20, 880),
                Pic(bamboo, -120, 20, 880), Friend("panda", 170, Pose.Hug, 1.45f, -430).Feels(Feeling.Yummy)),
            Meal("grass", new(Place.Farm),
                Pic(grass, -330, -170, 480),
                Friend("🐎", 330, Pose.Eat, 1.6f, -400), Pic(grass, -360, -190, 460)),
            Meal("meat", new(Place.Desert, Mood.Evening),
                Friend("🦁", 0, Pose.Stand, 1.35f, -430).Feels(Feeling.Hungry),
                Friend("🦁", 0, Pose.Eat, 1.35f, -430, Meat).Feels(Feeling.Yummy)),
            Meal("honey", new(Place.Hills),
                Friend("bear", 0, Pose.Stand, 1.4f, -430).Feels(Feeling.Hungry),
                AsOne(new[] { -720f, -440, 440, 720 }.Select((x, i) => Pic(Honey, x, -250, 280).Comes(i * .3f))), Friend("bear", 0, Pose.Eat, 1.4f, -430, Honey).Feels(Feeling.Yummy)),
            Meal("bone", new(Place.Garden),
                Friend("🐶", 0, Pose.Stand, 1.1f, -430),
                // And the ants have them both.
                AsOne(Pic(Bone, 0, -260, 760).Turned(-45).Floating(), Friend("🐶", 0, Pose.Sit, 1.1f, -240).Feels(Feeling.Surprised).Meant()).Moves(200, 0, .8f, 3),
                AsOne(SideBySide(4, 190).Select(x => Friend("🐜", x, Pose.Stand, .45f, -410))).Moves(200, 0, .8f, 3)),
        ];
        // The first page is there from the start, unlike the others, which go through Later, so
        // its meal is switched on here. The name "panda" has to stay the same as in the first
        // Meal.
        meals[0]["panda"]["right"].Show();
        return Scene(part, meals.Select((page, i) => i == 0 ? page : Later(page)));
    }

    /// <summary>
    /// Builds a quiz of ten questions about five pairs. Animals have the numbers 0 to 4 and their
    /// foods 5 to 9, so the answer for pair i is "i,i+5": the lion and his meat are "1,6". The
    /// first five questions show both halves by themselves, and the other five light up the animal
    /// and wait for a tap.
    /// </summary>
    public Node V3()
    {
        (string Line, string Ask, Place Where, Mood Hour)[] told =
        [
            ("The panda can eat bamboo all day.", "No grass for Panda! Give him some bamboo.", Place.Forest, Mood.Day),
            ("The lion is hungry. He can eat meat.", "Roar! The lion can't eat a bone. He wants meat!", Place.Desert, Mood.Day),
            ("The bear is happy. He has honey.", "It's sweet, and Bear loves it. What is it?", Place.Hills, Mood.Evening),
            ("Woof! The dog has a big bone.", "Woof, woof! No meat today. Give the dog a bone.", Place.Garden, Mood.Day),
            ("The horse can eat the green grass.", "The horse can't eat bamboo. He wants grass!", Place.Farm, Mood.Evening),
        ];
        // The numbers are indexes into told, pairs, meals and company. The same order is used for
        // the problems, for who is there and for the landscapes, so question 5 is about the lion
        // in all of them. In asked each number has to occur once.
        int[] all = [0, 1, 2, 3, 4], asked = [1, 3, 0, 4, 2], order = [.. all, .. asked];
        // Somebody else is hungry, too, and his food lies there: one has to listen who gets what.
        int[] guests = [4, 3, 1, 1, 0];
        // One entry for each question, naming the pairs on the stage. The first five have one pair
        // alone. After that the extra guest stands first on odd questions and second on even ones,
        // so the right one changes sides: questions 5 to 9 give "3,1", "3,1", "4,0", "4,0" and
        // "1,2". A guest must never be the same as the one asked for.
        string[] there = [.. order.Select((i, n) => n < all.Length ? $"{i}" : n % 2 == 0 ? $"{i},{guests[i]}" : $"{guests[i]},{i}")];
        // The part compares questionNum with intersectionNo, so questions 0 to 4 are shown and the
        // child taps from question 5 on. The number has to equal the count of problems in the
        // first round.
        var part = new C3_L16_V3 { intersectionNo = all.Length, wrongSign = WrongSign(200) };
        // The reply to a right answer repeats the sentence from the first round, so the child
        // hears the fact again after finding it.
        part.problems =
        [
            .. all.Select(i => Ask(told[i].Line, $"{i},{i + all.Length}")),
            .. asked.Select(i => Ask(told[i].Ask, $"{i},{i + all.Length}").Reply($"Yes! {told[i].Line}")),
        ];
        // Both of them wave for it.
        Node[] animals = [.. all.Select(i => Group(pairs[i].Animal, 0, 0, 500, 700,
            new Shape { Color = Color.Clear },
            Guest(i, 0, Pose.Cheer, 1.36f, NearFeet).Feels(Feeling.Hungry),
            Later("right", AsOne())).Calls(part.ClickItem, i))];
        // Each is glad in a way of its own.
        Node[] meals =
        [
            AsOne(Pic(bamboo, -200, -60, 720), Guest(0, 30, Pose.Eat, 1.36f, NearFeet, bamboo).Feels(Feeling.Chews)),
            AsOne(Guest(1, 0, Pose.Eat, 1.36f, NearFeet, Meat).Feels(Feeling.Yummy)),
            AsOne(BearWithHoney(0, Pose.Hold, 1.36f, NearFeet).Feels(Feeling.Yummy), Pic(Honey, 0, -170, 330)),
            AsOne(Friend("🐶", -40, Pose.Dig, 1.36f, NearFeet).Feels(Feeling.Laughs), Pic(Bone, 330, -300, 280)),
            AsOne(Guest(4, -130, Pose.Eat, 1.36f, NearFeet).Feels(Feeling.Yummy), Pic(grass, 190, -340, 330)),
        ];
        // A meal is switched on and off only by the SeenDoing of its food, so all of them have to
        // start hidden.
        foreach (var meal in meals) meal.Hide();
        // The foods are made after the animals and the meals, since each holds on to both. When
        // its "right" is shown, SeenDoing moves the meal to where the animal stands at that moment
        // and makes the animal and the food invisible; when it is hidden, they come back. The
        // animal has to be first in idle, as the meal takes its place from there. The "right" of
        // an animal is empty, but the part needs one in every item.
        Node[] foods = [.. all.Select(i =>
        {
            // Kept apart from its group so that only the picture fades. The group also holds the
            // sparkles, which have to stay visible during the meal.
            var food = Pic(pairs[i].Eats, 0, -20, 390);
            return Group(pairs[i].Food, 0, -180, 380, 400, new Shape { Color = Color.Clear }, food,
                Later("right", Group("", 0, 0, 380, 400, new Sparkling(), new SeenDoing { idle = [animals[i], food], deed = meals[i] }))).Calls(part.ClickItem, i + all.Length);
        })];
        // Animals first, then foods: the position in this list is the number used in the answers
        // and passed to ClickItem. Any other order would light up and accept the wrong things.
        part.itemsList = [.. animals, .. foods];
        // Who else is there while it is told.
        Node[] company =
        [
            AsOne(Pic(bamboo, 330, -60, 600), Pic(bamboo, 730, -60, 640)),
            Friend("fox", 560, Pose.Cook, 1.3f, -400, wears: "cook's cap"),
            AsOne(Pic("beehive", 620, -110, 560), Friend("🐝", 330, Pose.Stand, .6f, 130).Feels(Feeling.Surprised)),
            AsOne(SideBySide(3, 220).Select(x => Friend("🐜", 580 + x, Pose.Cheer, .7f, -380))),
            AsOne(Pic(grass, 330, -180, 420), Friend("🐑", 680, Pose.Eat, 1, -380)),
        ];
        // The landscapes come first, and the wrong sign comes after the items and meals so that it
        // isn't covered by them. There is a landscape for each of the ten questions, but company
        // only for the first five, because later a second animal needs the room on the right. Both
        // AFewAtATime read the same list, so the animals on the stage and the foods before them
        // are of the same pairs.
        return On(Place.Zoo, Scene(part,
        [
            WithEachQuestion(order.Select((i, n) => AsOne(Landscape(new(told[i].Where, told[i].Hour), 1.3f, 0, 40), n < all.Length ? company[i] : null))),
            .. part.itemsList, .. meals, part.wrongSign,
            new Node("turns")
            {
                With =
                {
                    new AFewAtATime { things = animals, now = there, places = [new(-545, 0), new(630, 0)] },
                    new AFewAtATime { things = foods, now = there, from = -160, step = 355 },
                },
            },
        ]));
    }

    /// <summary>
    /// The first view stands alone, without a speaker or a line, and opens the talk. After it each
    /// entry has the speaker with a feeling, the line and its picture. The fox speaks first and
    /// then in turn with the lion, twice, and with the bear, twice. The voice for the lion is set
    /// once at the end and goes by the same sign that begins his entries.
    /// </summary>
    public Node V4() => TalkInPictures(
        View(Place.Zoo, Mood.Night, 1.2f, 0, 60,
            Friend("🦁", -430, Pose.SitOnTheGround, 1.1f, -370).Feels(Feeling.Asleep),
            Friend("bear", -20, Pose.SitOnTheGround, 1.1f, -370).Feels(Feeling.Asleep),
            Friend("fox", 420, Pose.Hush, 1.1f, -400),
            Pic("💤", -200, 260, 200)),
        ("fox happy", "Lion, here is your lunch!", View(Place.Desert, Mood.Day, 1.4f, 200, 60,
            Friend("🦁", -430, Pose.Clap, 1.5f, -540).Feels(Feeling.Hungry).Looks(8, 3),
            Friend("fox", 480, Pose.Carry, 1.2f, -430, "basket-of-grass").Feels(Feeling.Happy))),
        ("🦁 angry", "Grass? I can't eat grass!", View(Place.Desert, Mood.Day, 2, 0, 60,
            Friend("🦁", 0, Pose.Refuse, 2.1f, -880).Feels(Feeling.Angry).Behind(Pic(grass, 0, 0, 0).Turned(180), .36f, .3f),
            Pic(grass, -650, -250, 500).Floating(), Pic(grass, 680, -270, 460).Floating())),
        // His basket is empty now.
        ("fox worried", "What can you eat?", View(Place.Desert, Mood.Day, 1.6f, -200, 60,
            Friend("fox", -330, Pose.Think, 1.6f, -600).Looks(8, 0),
            Friend("🦁", 430, Pose.Shrug, 1.4f, -500).Feels(Feeling.Hungry))),
        ("🦁 hungry", "Meat! A lot of meat!", View(Place.Desert, Mood.Day, 1.5f, 200, 60,
        [
            Friend("🦁", -420, Pose.Shout, 1.6f, -600).Feels(Feeling.Hungry),
            Friend("fox", 1300, Pose.Run, 1, -370).AtIt().Moves(540, -370, .2f, 1.4f),
            .. Enumerable.Range(0, 3).Select(i => Pic(Meat, 1240, 190 + i * 110, 260).Moves(480, 190 + i * 110, .2f, 1.4f)),
        ])),
        ("fox surprised", "And where is the honey, Bear?", View(Place.Mountains, Mood.Evening, 1.4f, 0, 60,
            Friend("bear", 420, Pose.Stand, 1.5f, -520).Feels(Feeling.Shy).Looks(8, -4),
            Friend("fox", -560, Pose.Explain, 1.1f, -430).Feels(Feeling.Surprised),
            Pic(Honey, -70, -310, 280).Turned(100))),
        ("bear shy", "What honey? I can't see it.", View(Place.Mountains, Mood.Evening, 2.1f, 200, 60,
            BearWithHoney(0, Pose.Shrug, 2.1f, -920).Feels(Feeling.Shy),
            Pic("three bees", 620, 230, 420).Bobs(-80, 30, .3f).Bobs(-80, -30, 1.2f))),
        ("fox laughs", "It's on your nose, Bear!", View(Place.Mountains, Mood.Evening, 1.5f, -200, 60,
            BearWithHoney(380, Pose.Stand, 1.5f, -540).Feels(Feeling.Surprised).Looks(0, 8),
            Friend("fox", -450, Pose.Point, 1.4f, -520).Feels(Feeling.Laughs))),
        // Nothing is left for the bees.
        ("bear yummy", "Oh! Yum, yum!", View(Place.Mountains, Mood.Evening, 1.7f, 0, 60,
            Friend("bear", -230, Pose.Clap, 1.7f, -660).Feels(Feeling.Yummy),
            Pic(Honey, 500, -190, 460),
            Friend("🐝", 390, Pose.Stand, .7f, 60).Feels(Feeling.Sad),
            Friend("🐝", 680, Pose.Stand, .7f, 110).Feels(Feeling.Sad))))
        .Speaks("🦁", with: "dad");

    /// <summary>
    /// The honey is given no place or size of its own, as Behind fits it to the bear. That is why
    /// the same two fractions serve a bear of size 1.36 in the quiz and one of 2.1 in the talk.
    /// </summary>
    static Node BearWithHoney(float x, Pose does, float size, float y) => Friend("bear", x, does, size, y).Behind(Pic("honey on the nose", 0, 0, 0), .08f, .24f);
}
