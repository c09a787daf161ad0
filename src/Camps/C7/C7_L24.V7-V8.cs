/*
 * Builds the scenes V7 and V8, and the seven question pages that V4 of the same class puts behind
 * its story. OnTheWay pairs a question drawn by Told with a picture of its answer, and FrontDoor
 * draws the house for one of V4's story pages. V7 is a talk in pictures: Hall supplies the
 * background and Case the suitcase. V8 hands ten questions to MissingWords.Ask, then places the
 * word cards and adds a closing picture. The helpers for clothes, puddles, the car and the wheel,
 * and the constants for painted pictures, are shared with V1 to V6.
 */
using static Kestova.Camps.Choices;

namespace Kestova.Camps;

// The way to the sea, on which something is missing at every corner, and what people need for their work.
public sealed partial class C7_L24
{
    /// <summary>Their little house from near, and the cat that waits.</summary>
    static Node FrontDoor(params IEnumerable<Node> before) => Page(Place.Street, Mood.Night,
    [
        Pic("🏠", 200, 480, 1900).Floating(), Pic("🐈", 830, -240, 300),
        .. before,
    ]);

    // Pip tells it at home, and only then one sees it again.
    static Node Told(int i, params string[] four) => View(i % 2 == 0 ? Place.LivingRoom : Place.Bedroom, i == 4 ? Mood.Night : Mood.Evening, 1.3f + i % 3 * .15f, 0, 60,
        [Friend("pip", i % 2 == 0 ? -700 : 700, i % 3 == 0 ? Pose.Explain : i % 3 == 1 ? Pose.Shoulders : Pose.Ask, 1.4f), .. four.Zip(SideBySide(4, 350), (name, x) => Standing(name, name switch
        {
            "umbrella" => "☂️",
            "map" => "🗺️",
            "torch" => "🔦",
            "key" => "🔑",
            "sandwiches" => "🥪",
            "blanket" => Blanket,
            _ => Wheel,
        }, x + (i % 2 == 0 ? 230 : -230), 340))]);

    /// <summary>
    /// Builds new pages at each call, so a caller that changes them must keep the array it got. The
    /// answer has to be spelled like one of the four names given to Told. "spare wheel" has no case
    /// of its own there and gets its picture from the default, so a misspelt name shows a wheel as
    /// well. The number given to Told sets room, side, pose and zoom: 4 gives the living room at
    /// night, Pip at -700 with his shoulders up, and zoom 1.3 + 1 * .15 = 1.45. The seventh page
    /// has null for its reply.
    /// </summary>
    static QuestionPage[] OnTheWay() =>
    [
        new QuestionPage("The car has no roof, and it's raining. What do they need?", "umbrella", Told(0, "map", "blanket", "torch", "umbrella"),
            "An umbrella for the car!")
            .Then(Close(Place.Street, Mood.Rain, Pic("☂️", -210, 260, 960).Comes(.1f), Car(-210, -170, 1250), Friend("🐸", 700, Pose.Shelter, 1.2f, -390))),
        new QuestionPage("Bang! One wheel is broken.", "spare wheel", Told(1, "umbrella", "spare wheel", "torch", "key"),
            "A new wheel! Off we go!")
            .Then(View(Place.Hills, Mood.Evening, 1.5f, Car(60, -90, 1350, true), Pic(Wheel, -800, -237, 345).Moves(-291, -237, .1f, .7f).Turns(400, .1f, .7f),
                Pic("💨", 840, -260, 300).Comes(.4f), Friend("🐇", -780, Pose.Cheer, .9f, -390))),
        new QuestionPage("Jun can't think. His tummy is empty!", "sandwiches", Told(2, "key", "sandwiches", "map", "umbrella"),
            "<by=jun>Mmm! Stop, ants, that one is mine.")
            .Then(View(Place.Park, Mood.Day, 1.6f, Friend("jun", -560, Pose.Eat, 1.3f, holds: "🥪").Feels(Feeling.Surprised),
                AsOne(Friend("🐜", 130, Pose.Cheer, .9f), Friend("🐜", 560, Pose.Cheer, .9f), Pic("🥪", 340, 170, 560)).Moves(90, 0, .2f, 2))),
        new QuestionPage("Left or right? Mum and Dad can't agree.", "map", Told(3, "umbrella", "key", "map", "sandwiches"),
            "The cow knows the way.")
            .Then(Close(Place.Farm, Friend("dad", -720, Pose.Shrug, 1), Friend("mum", -330, Pose.Laugh, 1), Friend("🐄", 330, Pose.Hold, 1.6f, holds: "🗺️"))),
        new QuestionPage("It's dark, and I can't see my feet.", "torch", Told(4, "torch", "blanket", "key", "sandwiches"),
            "There they are! And somebody is sitting on them.")
            .Then(View(Place.Hills, Mood.Night, 2, 0, 120, AsOne(Enumerable.Range(0, 28).Select(i => Oval(0, -150, 1700 - i * 46, 1050 - i * 27, "#FFF0A80A"))),
                Friend("pip", 0, Pose.Hold, 1.5f, holds: "🔦").Feels(Feeling.Surprised), Friend("🦔", 0, Pose.Sit, .8f, -400))),
        new QuestionPage("Mum's hands are as cold as ice.", "blanket", Told(5, "spare wheel", "torch", "map", "blanket"),
            "A blanket for two … and a cat.")
            .Then(View(Place.Park, Mood.Snow, 1.5f, Friend("mum", -270, Pose.Stand, 1.2f).Feels(Feeling.Happy), Friend("dad", 270, Pose.Stand, 1.2f).Feels(Feeling.Happy), Friend("🐈", 0, Pose.Sit, .8f, 40).Floating().Meant(), // Round both their shoulders.
                Cut("M -600 460 C -640 120 -540 -60 -330 -70 Q -120 -70 0 40 Q 120 -70 330 -70 C 540 -60 640 120 600 460 Z", 16, "#F0566A", "#B92F4A").At(0, 0),
                AsOne(new[] { -430, -230, 0, 230, 430 }.Select((x, i) => Stroke($"M {x} {(i == 2 ? 90 : 10)} Q {x * 1.08f:0} 200 {x * 1.16f:0} 430", 9, "#D9425C").At(0, 0))),
                AsOne(InRows(12, 6, 180, 130, 0, -270).Select(at => Oval(at.X, at.Y, 34, 34, "#FFD3DA"))))),
        new QuestionPage("At last! But the front door is shut.", "key", Told(6, "spare wheel", "map", "key", "torch"),
            null)
            .Then(View(Place.Street, Mood.Night, 1, Friend("mum", -640, Pose.OpenADoor, 1.1f), Friend("dad", -100, Pose.Run, 1), Friend("jun", 210, Pose.Run, .95f), Friend("mei", 490, Pose.Run, .9f), Friend("pip", 770, Pose.Run, .9f))),
    ];

    // They talk until it is night.
    static Node Hall(float zoom, params IEnumerable<IPiece?> there) => Hall(Mood.Day, zoom, there);

    /// <summary>
    /// The zoom also decides the last number before the pieces, so the two change together: zoom 1
    /// gives 0, 1.3 gives 36 and 1.5 gives 60. V1 writes the same relation by hand, with 84 at zoom
    /// 1.7 and 96 at 1.8. A call without an hour comes here through the overload above, with
    /// Mood.Day.
    /// </summary>
    static Node Hall(Mood hour, float zoom, params IEnumerable<IPiece?> there) => View(Place.Airport, hour, zoom, 0, (zoom - 1) * 120, there);

    // Nothing that she has will close.
    static Node Case(float x, float size, params IEnumerable<IPiece?> inside) => AsOne([.. inside, Pic("🧳", x, Ground + size * .46f, size)]);

    /// <summary>
    /// The first picture stands alone, and each of the nine after it comes with a speaker and a
    /// line. The hour may only go forward from line to line: four by day, three in the evening, two
    /// at night. What the rabbit lists in the third line has to be seen there, so exactly ten
    /// towels lie on the pile, each 26 higher than the last and every second one 20 to the right;
    /// the tenth is at 235, 414. The oven comes back in the last picture, because the ticket is
    /// said to be under it.
    /// </summary>
    public Node V7() => TalkInPictures(Hall(Mood.Night, 1.3f, Pic("✈️", 300, 330, 430), Friend("rabbit", -330, Pose.SitOnTheGround, 1.1f), Friend("panda", 60, Pose.Laugh, 1.1f)),
        ("rabbit happy", "I have everything for my holiday!", Hall(1, Friend("rabbit", -560, Pose.Pull, 1.1f).AtIt().FacingRight(), Case(60, 640), Friend("panda", 640, Pose.Wave, 1.1f))),
        ("panda", "What do you need for one day?", Hall(1.5f, Friend("panda", 60, Pose.Think, 1.45f, -480))),
        ("rabbit proud", "Ten towels, warm clothes, an oven …", Hall(1.2f, Friend("rabbit", -560, Pose.Count, 1.15f), Pic("open-suitcase", 230, -120, 760),
            // It all comes out again.
            Pic(Oven, 350, 30, 330), Pic("🧥", 90, 40, 330), AsOne(Enumerable.Range(0, 10).Select(i => Pic(Towel, 215 + i % 2 * 20, 180 + i * 26, 200).Wobbles(4, i * .2f))))),
        ("panda surprised", "An oven?", Hall(1.6f, Friend("panda", -330, Pose.Shrug, 1.4f, -480).Feels(Feeling.Surprised), Pic(Oven, 400, -60, 620))),
        ("rabbit happy", "For my carrot cake!", Hall(Mood.Evening, 1.5f, Friend("rabbit", -160, Pose.Hold, 1.4f, -480, "🥕"), Pic("🎂", 480, -140, 470), Pic("🥕", 480, 170, 260))),
        ("panda effort", "It's heavier than me.", Hall(Mood.Evening, 1, Case(-260, 760), Friend("panda", 330, Pose.Pull, 1.1f).AtIt())),
        ("rabbit worried", "But I need everything!", Hall(Mood.Evening, 1.3f, Friend("rabbit", -230, Pose.Hug, 1.4f, -400).FacingRight(), Case(190, 700), Friend("panda", 690, Pose.Think, 1.15f, -400))),
        ("panda", "Really? Then where is your ticket?",
            Hall(Mood.Night, 1.4f,
                Friend("panda", -200, Pose.Point, 1.3f, -440).FacingRight(),
                AsOne(Oval(480, 130, 620, 430, "#FFFFFF", "#E3EBF7"), Oval(150, 20, 70, 56, "#FFFFFF"), Pic("🎫", 480, 130, 370)).Comes(.6f))),
        ("rabbit shy", "Under the oven, I think.",
            Hall(Mood.Night, 1,
                AsOne(new (Sprite What, float X, float Y, float Size)[] { (Towel, -700, -250, 260), ("🧥", -440, -230, 300), (Oven, 560, -120, 480), ("🧤", 200, -290, 170), ("🧣", 760, -270, 200) }.Select(t => Pic(t.What, t.X, t.Y, t.Size))),
                Friend("rabbit", 60, Pose.Crawl, 1.1f))));

    /// <summary>
    /// Ten questions, and each answer is right once. A question holds the line with its gap, the
    /// right word, the wrong words in one string with commas, the reply, the place, and a function
    /// that draws the picture for done false and done true. That function has to give a picture for
    /// both; a null in its list leaves a piece out. The replies count on the pictures: Squirrel's
    /// ten nuts are the rows of 4, 3 and 2 and the one in his paws, and the birds' nut lies apart.
    /// </summary>
    public Node V8()
    {
        // Made before the scene, because Ask, the loop over the words and WithCounter all work on
        // this one object. The loop reads dragItemList and moves the parent of each word, so it
        // has to stay after Ask, and a word without a parent would stop it with an exception. The
        // places repeat after three: words 0, 1 and 2 are at heights 190, 0 and -190, and word 3
        // is at 190 again.
        var part = new C7_L24_V8();
        // In the biscuit question the same four positions serve both pictures. Before the answer
        // each holds a pale star; after it the first three give null, and only the fourth holds a
        // bright star, which flies off to 330, 330. So a change to the 4 must also change the test
        // for i == 3, or the star is lost.
        var scene = MissingWords.Ask(part, Place.Snow,
            new("<by=owl>Her whiskers are ice! Mouse needs …", "warm clothes", "money, time", "<by=owl>She needs warm clothes. Now only her nose is cold!", new(Place.Snow, Mood.Snow), done =>
                [done ? Warm("mouse", -200, Pose.Cheer, 1.75f, -420) : Friend("mouse", -200, Pose.Think, 1.85f, -420), done ? AsOne(Pic("❄️", -640, 130, 260), Pic("❄️", 300, 60, 200)) : null]),
            new("Drip, drop! Fox is wet from head to toe. He needs …", "a towel", "food, time", "He needs a towel. And the duck needs a lake!", new(Place.LivingRoom, Mood.Evening), done =>
                done ? [Pool(-170, -320, 1300), Friend("fox", -400, Pose.Hold, 1.2f, holds: Towel), Friend("🦆", 150, Pose.Cheer, 1.2f)] : [Pool(-170, -335, 620), Friend("fox", -170, Pose.Think, 1.2f), .. new[] { (-330, 110), (-20, 40), (-250, -120), (-90, -190), (-180, 330) }.Select(drop => Pic("💧", drop.Item1, drop.Item2, 90))]),
            new("How can she hear his heart? Owl needs …", "a stethoscope", "warm clothes, a towel", "She needs a stethoscope. There's a frog in there!", new(Place.Hospital), done =>
                [Friend("owl", -620, done ? Pose.Hold : Pose.Think, 1.3f, holds: done ? Stethoscope : null).FacingRight(), Friend("panda", -60, Pose.Stand, 1.3f), done ? Friend("🐸", 370, Pose.Cheer, .9f).Comes(.2f) : null]),
            new("These star biscuits are still soft. The baker needs …", "an oven", "a towel, money", "He needs an oven. Look, a shooting star!", new(Place.Kitchen, Mood.Evening), done =>
                [Friend(BakerHead, -640, done ? Pose.Cheer : Pose.Shrug, .92f), done ? Pic(Oven, 20, -60, 660) : Table(20, Ground, 820, 250),
                    .. SideBySide(4, 195).Select((x, i) => done && i == 3 ? Pic("⭐", 20, 60, 230).Moves(330, 330, .1f, 1) : done ? null : Pic(Dyed("⭐", "#F3DDB0"), x + 20, -10, 215))]),
            new("Our bus is stuck in the snow! The farmer needs …", "a tractor", "time, a doctor", "He needs a tractor. And everybody must push!", new(Place.Mountains, Mood.Snow), done =>
                done ? [Pic("🚌", -60, -40, 740), Pic("🚜", -680, -90, 500), Friend("mei", 470, Pose.Push, 1).AtIt(), Friend("jun", 760, Pose.Push, 1).AtIt()] : [Friend(FarmerHead, -640, Pose.Think, 1.05f), Pic("🚌", 100, -60, 700), Pic("snowdrift", 0, -310, 340), Pic("snowdrift", 250, -320, 300)]),
            new("The birds can't find any worms in the snow. They need …", "food", "money, time", "They need food. One for the birds, and ten for Squirrel!", new(Place.Garden, Mood.Snow), done =>
                [Friend("🐦", -640, done ? Pose.Cheer : Pose.Sit, 1.4f), Friend("🐦", -160, done ? Pose.Cheer : Pose.Sit, 1.4f), done ? Pic("🥜", -400, -280, 280) : null, done ? AsOne(Friend("🐿️", 310, Pose.Hold, 1.4f, holds: "🥜"), AsOne(new[] { 4, 3, 2 }.SelectMany((n, row) => SideBySide(n, 105).Select(x => Pic("🥜", 740 + x, -300 + row * 95, 150))))) : null]),
            new("Three days without a drink! The camel needs …", "water", "food, time", "He needs water. A hundred litres, please!", new(Place.Desert, Mood.Evening), done =>
                [Friend("🐪", -300, done ? Pose.Cheer : Pose.Stand, done ? 1.6f : 1.85f, -390), done ? AsOne(Pic("🪣", 320, -180, 460), Pic("splash", 320, 60, 330)) : null]),
            new("The sledge costs ten pounds. Zarir needs …", "money", "time, warm clothes", "He needs money. But now there's no snow!", new(Place.Shop), done =>
                [Friend("zarir", -580, done ? Pose.Hold : Pose.Shrug, 1.3f, holds: done ? "💰" : null), Pic("🛷", 130, -120, 620), done ? Pic("☀️", 0, 270, 210).Comes(.2f) : null]),
            new("Snail is slow, and her friends are already there. She needs …", "time", "a doctor, money", "She needs time. Her tea is ice now!", new(Place.Snow, Mood.Evening), done =>
                [Friend("snail", done ? -330 : -640, size: 1.5f).FacingRight(), Friend("fox", 330, Pose.Beckon, 1.25f), done ? Pic("🧊", 40, -260, 240) : Pic("🍵", 40, -260, 240)]),
            new("Ouch! Jun's knee hurts, and his sledge is empty. He needs …", "a doctor", "money, a tractor", "He needs a doctor. Look, he's laughing again!", new(Place.Hills, Mood.Snow), done =>
                [Friend("jun", -520, done ? Pose.Laugh : Pose.SitOnTheGround, 1.4f).Feels(done ? Feeling.Laughs : Feeling.Cries), done ? Friend(Doctor, 100, Pose.Hold, 1.2f, holds: "🩹") : AsOne(Stroke("M 0 0 L 50 12 M 8 18 L 44 28", 10, "#E5484D").At(-445, -225), Pic("🛷", 130, -120, 600))]));
        // Three large words, one below the other.
        foreach (var (i, word) in part.dragItemList.Index()) (word.Parent!.Position, word.Parent.Zoom) = (new(765, 190 - i % 3 * 190), 1.12f);

        // Comes last, when the words already have their places and sizes. It takes the finished
        // scene, the part that belongs to it and the picture for the end. Ends is called on what
        // WithCounter gives back, and that result is what V8 returns. The bear has the last line,
        // so he has to stay in the closing picture, where the panda hugs him.
        return WithCounter(scene, part, View(Place.Beach, Mood.Evening, 1.4f,
                Together("panda", Pose.Hug, "bear", 0, 1.5f, -420), Friend("fox", -640, Pose.Cheer, 1.25f, -400), Friend("mouse", 640, Pose.Cheer, 1.5f, -400)))
            .Ends("bear", "And everybody needs a hug!");
    }
}
