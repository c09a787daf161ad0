/*
 * Builds a picture quiz and its closing scene, mostly from helpers that each lay out three
 * candidates to choose from. V8 hands the pages to AskOnPages, and a page holds its answer as a
 * string that has to equal the name of one of its spots or one of the words offered for reading.
 * ForOne draws friends at play and gets each picture from Plays, Needs sets three things beside
 * Mouse, and OneOf puts three friends into one scene. V5 in the same class calls ForOne and OneOf
 * too, so a change to them shows there as well.
 */
namespace Kestova.Camps;

// Whatever is found begins to play with the friends.
public sealed partial class C5_L18
{
    /// <summary>Three friends play with a thing each, and one of these is meant.</summary>
    static Node ForOne(Place place, Mood hour, params IReadOnlyList<(string Name, string Who, Pose Does)> three) => View(place, hour, 1.4f,
        three.Zip([-610f, 0, 605], (thing, x) =>
        {
            // Spot takes two nodes, so this is called twice, where Needs and OneOf pass a node and
            // its Copy(). Plays takes the first arm that fits, so "dice" with Pose.Push has to
            // stay above plain "dice". Names without their own arm, such as "cards", fall to the
            // last two: Pose.Hold makes a fan and puts the friend in Pose.Cheer, and other poses
            // lay the cards low at -290. In the fan the offsets -165, 0 and 165 give heights
            // 18.75, 60 and 18.75 and turns 18, 0 and -18.
            Node It() => Plays(thing.Name, thing.Who, thing.Does, x);
            // Zip pairs the friends with x = -610, 0 and 605 and stops at the shorter list, so a
            // fourth friend would vanish without an error and two would leave the right side
            // empty. The name given here is what the page's answer has to equal: on the first page
            // of V8 "dice" is the third spot, at 605. With a width of 560 the gaps between
            // neighbours are 50 and 45.
            return Spot(thing.Name, x, -80, 560, 720, It(), It());
        }));

    // They sit on the dice, build with the cards, stand among the chess pieces and in the cup.
    static Node Plays(string thing, string who, Pose does, float x) => thing switch
    {
        "dice" when does == Pose.Push => AsOne(Pic(TheDice, x - 90, -190, 440).Floating(), Friend(who, x + 170, Pose.Push, 1, Feet).AtIt()),
        "dice" => AsOne(Friend(who, x, does, .85f, -10).Floating(), Pic(TheDice, x, -190, 460)),
        "chess" => AsOne(Friend(who, x + 130, does, 1, Feet), Pic(Chess, x - 110, -240, 440)),
        "cup" => AsOne(Friend(who, x, does, .85f, -60).Floating(), Pic("🏆", x, -170, 520)),
        _ when does == Pose.Hold => AsOne([.. new[] { -165f, 0, 165 }.Select((at, i) => Pic("playing card", x + at, 60 - Math.Abs(at) * .25f, 400).Turned(18 - i * 18)), Friend(who, x, Pose.Cheer, .8f, Feet)]),
        _ => AsOne([Friend(who, x, does, 1, Feet), .. new[] { -170f, 0, 170 }.Select((at, i) => Pic("playing card", x + at, -290, 270).Turned(4 - i * 4))]),
    };

    /// <summary>Mouse needs one of three things, on a table as high as this or on the ground.</summary>
    static Node Needs(Place place, Pose pose, float table, params IReadOnlyList<(string Name, Node Thing)> three) => View(place, Mood.Day, 1.3f,
        [Friend("mouse", -650, pose, 1.8f, -420), table > 0 ? Table(290, -420, 1260, table) : null, .. three.Zip([-180f, 255, 690], (one, x) => Spot(one.Name, x, table - 200, 400, 400, one.Thing.At(x, table - 228), one.Thing.Copy()))]);

    /// <summary>Somebody among three is the answer.</summary>
    static Node OneOf(Place place, Mood hour, IReadOnlyList<IPiece?> behind, params IReadOnlyList<(string Who, float X, Node Stands)> three) => View(place, hour, 1.2f,
        [.. behind, .. three.Select(one => Spot(one.Who, one.X, -130, 430, 580, one.Stands, one.Stands.Copy()))]);

    /// <summary>
    /// For OneOf the x is written twice, for the spot and in the friend's own call, and both must
    /// agree, as with "bear" at -610. Things for Needs are made at 0, 0 because Needs places them
    /// itself: a table of 230 puts the spot at 30 and the thing at 2, while 0 leaves the table out
    /// and gives -200 and -228. There At runs before Copy(), since arguments are evaluated from
    /// left to right.
    /// </summary>
    public Node V8()
    {
        // A ToRead page needs its answer among its three words, as "win" is in "lose", "win",
        // "dice". After the question about the six, the numbered steps lie at -790 + i * 310, so
        // at -790, -480, -170, 140, 450 and 760. Mouse starts on the first and has one Moves for
        // each of the others, so a new step width means new numbers there too. The sofa page makes
        // its spots directly and writes each piece of furniture twice, so both calls have to be
        // edited together.
        var quiz = AskOnPages(Place.Party, "mouse",
            new QuestionPage("It's your turn. Roll it!", "dice", ForOne(Place.Playground, Mood.Day, ("cards", "panda", Pose.Hold), ("cup", "rabbit", Pose.Wave), ("dice", "mei", Pose.SitOnTheGround)), "Roll it, Bear! Don't ride it!")
                .Then(View(Place.Street, Mood.Evening, 1.3f, Dice("six", 0, -260, 340).Turned(-9).Turns(9, .1f, 2), Friend("bear", 0, Pose.Head, .88f, -95).Feels(Feeling.Scared).Meant(), Friend("mouse", -660, Pose.Laugh, 1.6f, -430))).Or("chess"),
            ToRead("win", ["lose", "win", "dice"], "<by=rabbit>I'm first, and everybody is clapping. I …", "Your cup is full of carrots, Rabbit!",
                View(Place.Meadow, Mood.Day, 1.2f, Friend("mouse", -680, Pose.Clap, 1.4f, Feet).FacingRight(), Friend("panda", 290, Pose.Clap, 1, Feet), Finish(-200), Friend("rabbit", -200, Pose.Run, 1.3f, Feet).FacingRight().Feels(Feeling.Happy)))
                .Then(View(Place.Party, Mood.Evening, 1.3f, new Confetti(), Friend("rabbit", -380, Pose.Cheer, 1.35f, -430).Feels(Feeling.Proud),
                    AsOne(new[] { 190f, 330, 470 }.Select((x, i) => Pic("🥕", x, 230 + i % 2 * 50, 260))), Pic("🏆", 330, -110, 640))),
            new QuestionPage("The horse can jump, and the queen can run far.", "chess", ForOne(Place.Castle, Mood.Evening, ("chess", "jun", Pose.Head), ("dice", "mei", Pose.Push), ("cards", "panda", Pose.Cheer)), "Run, Queen! Your horse is in the garden!")
                .Then(View(Place.Garden, Mood.Day, 1.3f, Friend("👸", -430, Pose.Run, 1.15f, -420).FacingRight().Feels(Feeling.Surprised), Friend("🐎", 400, Pose.Jump, 1, -420).FacingRight().Bobs(0, 40, .1f).Bobs(0, 40, 1))).Or("🏆"),
            new QuestionPage("Whose paw is small and very quick?", "mouse",
                OneOf(Place.LivingRoom, Mood.Evening | Mood.Rain, [], ("bear", -610, Friend("bear", -610, Pose.Wave, 1.2f, Feet)),
                    ("mouse", 0, Friend("mouse", 0, Pose.Wave, 1.5f, Feet)), ("panda", 610, Friend("panda", 610, Pose.Wave, 1.2f, Feet))),
                "I'm only cleaning the dice!")
                .Then(Rainy(1.7f, 0, 60, Dice("six", -230, -40, 720).Turned(-8).Turns(8, .1f, .8f), Friend("mouse", 420, Pose.Push, 1.8f, -420).AtIt().Feels(Feeling.Shy))),
            new QuestionPage("Mouse is making tea. What does she need?", "teapot", Needs(Place.Kitchen, Pose.Shrug, 230, ("pan", Pic("🍳", 0, 0, 370)), ("teapot", Pic("🫖", 0, 0, 370)), ("bowl", Pic("🥣", 0, 0, 370))), "It's so nice and warm in here!")
                .Then(View(Place.Kitchen, Mood.Evening, 1.5f, Friend("mouse", 0, Pose.Cheer, 1.5f, -170).Feels(Feeling.Happy).Meant(), Pic("🫖", 0, -170, 760))),
            ToRead("lose", ["chess", "lose", "win"], "<by=panda>Everybody is faster than me. I …", "You're last, Panda. But you can see the stars!",
                View(Place.Hills, Mood.Evening, 1.3f, Friend("panda", -480, Pose.Run, 1.35f, Feet).FacingRight().Feels(Feeling.Worried), Friend("snail", 130, size: 1.3f, y: Feet).FacingRight()))
                .Then(View(Place.Hills, Mood.Night, 1.3f, Friend("panda", -260, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Happy).Looks(8, -8), Friend("snail", 360, size: 1.5f, y: -420), Pic("⭐", 330, 290, 130).Moves(640, 190, .2f, 1.8f))),
            new QuestionPage("Six steps, please! Where is the six?", "six", Needs(Place.River, Pose.Think, 0, ("three", Dice("three", 0, 0, 310)), ("one", Dice("one", 0, 0, 310)), ("six", Dice("six", 0, 0, 310))), "One, two, three, four, five, six!")
                .Then(View(Place.River, Mood.Evening, 1.6f, [Stretched("scenery/sea", 0, -330, 1980, 560), .. Enumerable.Range(0, 6).Select(i => AsOne(Pic("scenery/swell", -790 + i * 310, -330, 400), Cut("M -140 60 Q -150 -70 0 -80 Q 150 -70 140 60 Q 0 90 -140 60 Z", 30, "#D5DCE8", "#8793AB").At(-790 + i * 310, -270), Text($"{i + 1}", 100, -790 + i * 310, -275, 120, 120, weight: 800))),
                    Friend("mouse", -790, Pose.Cheer, 1.2f, -205).Moves(-480, -205, .1f, .25f).Moves(-170, -205, .4f, .25f).Moves(140, -205, .7f, .25f).Moves(450, -205, 1, .25f).Moves(760, -205, 1.3f, .25f).Meant()])),
            new QuestionPage("It's hot! Hold them like a fan.", "cards", ForOne(Place.Beach, Mood.Day, ("chess", "owl", Pose.Wave), ("cards", "rabbit", Pose.Hold), ("dice", "mei", Pose.Cheer)), "More wind, please, Bear!")
                .Then(View(Place.Beach, Mood.Evening, 1.4f, Friend("bear", -330, Pose.Hold, 1.35f, -430, "ten hearts").Feels(Feeling.Content),
                    Friend("mouse", 480, Pose.SitOnTheGround, 1.7f, -430).Feels(Feeling.Happy), Pic("💨", 170, 110, 300).Mirrored())).Or("🫖"),
            new QuestionPage("The dice has rolled under something long and soft. Where is it?", "sofa", Rainy(1.3f, 0, 40,
                Spot("bench", -660, -200, 560, 420, Furniture("bench", -660, -220, 1.2f), Furniture("bench", -660, -220, 1.2f)),
                Spot("sofa", 50, -190, 860, 520, Furniture("sofa", 50, -200, 1.8f), Furniture("sofa", 50, -200, 1.8f)),
                Spot("pillow", 740, -260, 400, 320, Pic("pillow", 740, -270, 370), Pic("pillow", 740, -270, 370))).Bare(), "Hey! Put my roof down!")
                .Then(Rainy(1.4f, 0, 40, Friend("bear", 520, Pose.Head, 1.15f, -430).Feels(Feeling.Effort), Furniture("sofa", 200, 270, 1.9f).Wobbles(3, .2f),
                    Friend("mouse", -260, Pose.Shout, 1.7f, -430, wears: "nightcap").Wears(Clothes.Pyjamas), Pic(TheDice, 120, -300, 240)).Bare()),
            new QuestionPage("Who always throws a six?", "mouse",
                OneOf(Place.Party, Mood.Evening, [], ("fox", -640, Friend("fox", -640, Pose.Shrug, 1, Feet)),
                    ("mouse", 0, Friend("mouse", 0, Pose.Shrug, 1.5f, Feet)), ("owl", 640, Friend("owl", 640, Pose.Shrug, 1.05f, Feet))),
                "Sorry! I had a little help.")
                .Then(View(Place.Party, Mood.Night, 1.6f, Cup(-560, 560, -430), Cup(560, 560, -430), Friend("mouse", 0, Pose.Promise, 2.1f, -430).Feels(Feeling.Shy))));
        // Now everybody sees whose paw it was.
        return WithCounter(quiz, View(Place.Party, Mood.Evening, 1.2f,
                new Confetti(), DiceHouse(0, -40, 720), Friend("fox", -700, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised), Friend("mouse", 690, Pose.Hold, 1.6f, -420, "🫖").Feels(Feeling.Laughs)))
            .Ends("mouse", "Always six! My family lives in the dice. Tea for everybody!");
    }
}
