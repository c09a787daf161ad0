/*
 * Builds two picture quizzes: six days in the week of an ice cream man, and ten riddles that look
 * back on the balloon trip and close with the goat and the cake. Both follow one pattern: a
 * question page takes a line, the right word, a view with three named spots and a reply, and Then
 * adds a second view that plays out the answer. The right word is also the name of one of the
 * spots, which ties the answer to its picture. The small local helpers only place pictures; the
 * weather figures they place are sprites that the class paints when the module loads. No state is
 * kept between calls, so a quiz is built afresh whenever it is asked for.
 */
namespace Kestova.Camps;

// Grandma hears what happened on the way.
public sealed partial class C8_L19
{
    /// <summary>
    /// Keyed by the word and not by the sprite name. The pictures differ in places from those in
    /// Words: "foggy" gives the fog with a face here and the foggy street there, and "landed" gives
    /// the bare balloon instead of the scene with Mei in it. The indexer throws on a word that has
    /// no entry, so add the entry before the word is looked up that way.
    /// </summary>
    static readonly Dictionary<string, Sprite> faces = new()
    {
        ["foggy"] = FogHimself,
        ["lightning"] = Flash,
        ["thunder"] = Thunder,
        ["blew"] = Wind,
        ["tornado"] = Tornado,
        ["landed"] = Balloon,
        ["plane"] = "✈️",
        ["helicopter"] = "🚁",
    };

    // Each day's street, with all that stood in it.
    static Node AboutTheWeek()
    {
        // Turns a spot's name into its picture at x. Things that need their own height or size
        // have a case; the rest share y -160 and size 450 and differ only in their emoji, so they
        // sit in the small dictionary. A name found in neither throws KeyNotFoundException while
        // the quiz is being built, so a new answer word in Day needs an entry here first.
        static Node Stands(string what, float x) => what switch
        {
            "lamp post" => LampPost(x, 860),
            "sun" => Pic("🌞", x, 170, 480),
            "shop" => Pic("🏪", x, -90, 600),
            "umbrella" => Pic("☂️", x, -130, 500),
            "snow" => Pic("⛄", x, -110, 560),
            "rain cloud" => Pic("🌧️", x, 170, 460),
            "moon" => Pic("🌕", x, 170, 440),
            "house" => Pic("🏠", x, -90, 600),
            "bus" => Pic("🚌", x, -150, 540),
            _ => Pic(new Dictionary<string, Sprite>
            {
                ["duck"] = "🦆",
                ["letter box"] = "📮",
                ["cat"] = "🐈",
                ["camel"] = "🐪",
                ["kite"] = "🪁",
                ["hat"] = "🎩",
                ["milk"] = "🥛",
                ["chocolate"] = "🍫",
            }[what], x, -160, 450),
        };
        // Makes the page for one day. The right word is passed apart from the two wrong ones, and
        // at (0, 1 or 2) says where in the row it goes, so that the answer's place is chosen in
        // the call and can't drift from its spelling. The names serve both as spot names and as
        // keys for Stands.
        static QuestionPage Day(int at, Backdrop place, string line, string right, string others, string reply, Node then)
        {
            // The separator is a comma with a space: "letter box, cat" gives two names, while
            // "letter box,cat" would stay one name that Stands doesn't know.
            List<string> names = [.. others.Split(", ")];
            // With at 1, "letter box, cat" becomes letter box, lamp post, cat. Insert accepts an
            // index up to the present count, here 2, which puts the right word last; a larger one
            // throws.
            names.Insert(at, right);
            // The three spots stand at x -540, 0 and 540, and Stands gets the same x as its spot
            // so that picture and spot cover each other. The view's third argument goes the
            // opposite way to the answer: 200 for at 0, 0 for at 1, -200 for at 2. Only the lamp
            // post's day is foggy, so only there does a veil come first, behind the spots; on the
            // other days that entry is null.
            return new QuestionPage(line, right, View(place, 1.25f, 200 - at * 200, 50,
                [right == "lamp post" ? Veil("#E9EEF490") : null, .. names.Select((name, i) => Spot(name, -540 + i * 540, 0, 480, 740, Stands(name, -540 + i * 540)))]), reply).Then(then);
        }
        // The answers go middle, left, right, and then middle, left, right again. The days run in
        // order from Tuesday to Sunday, and the lines lean on that: the sun "came back" on the
        // last one. Moods can be joined with |, as on Thursday, which is both night and rain.
        // Sunday's question is set in the evening, but its second view names no mood, since by
        // then the sun is there.
        return ChangingPlace.OnPages(new C8_L19_V4_quiz(), Place.Street, "pip",
            Day(1, new(Place.Street, Mood.Evening), "On Tuesday it was foggy. Who got my money?", "lamp post", "letter box, cat", "One moment, madam. I only have light.",
                View(Place.Street, Mood.Evening, 1.4f, 0, 80, LampPost(260, 940), Pic("bow-tie", 260, 150, 240), Friend("owl", -300, Pose.Shrug, 1.4f, -430).Feels(Feeling.Surprised))),
            Day(0, new(Place.River, Mood.Rain), "On Wednesday it rained. Who liked that best?", "duck", "cat, camel", "One scoop of rain, please!",
                View(Place.River, Mood.Rain, 1.4f, 0, 80, Pic("🍦", 0, -160, 760).Floating(), Pic("🦆", 0, 170, 520).Bobs(0, 60, .2f).Bobs(0, 60, .8f))),
            Day(2, new(Place.Street, Mood.Night | Mood.Rain), "On Thursday there was thunder. Where did the ice cream man hide?", "shop", "house, bus", "I'm not here. Come back tomorrow!",
                View(Place.Street, Mood.Night | Mood.Rain, 1.4f, 0, 80, Pic("shop-door-closed", -160, -20, 860),
                    Pic("cooks-hat", -160, 400, 260).Wobbles(9, .2f).Wobbles(9, .6f).Wobbles(9, 1),
                    Pic(Thunder, 560, 150, 560).Wobbles(7, .3f).Wobbles(7, 1))),
            Day(1, new(Place.Hills, Mood.Evening), "On Friday the wind blew. What carried the ice cream man to the next town?", "umbrella", "kite, hat", "The next town has nice people.",
                OverTown(Pic(Wind, -640, 120, 620), UnderHisUmbrella().Moves(300, 60, .1f, 1.8f))),
            Day(0, new(Place.Park, Mood.Snow), "On Saturday ice cream fell from the sky. What was it made of?", "snow", "milk, chocolate", "It tastes of winter.",
                View(Place.Park, Mood.Snow, 1.4f, 0, 80, Pic("⛄", 60, -70, 700), Friend("owl", -520, Pose.Eat, 1.35f, -430, "🍦"), Friend("bear", 620, Pose.Eat, 1.3f, -430, "🍦"))),
            Day(2, new(Place.Beach, Mood.Evening), "On Sunday it was warm again. Who came back?", "sun", "rain cloud, moon", "Good morning! Did you miss me?",
                View(Place.Beach, 1.3f, 0, 60, [Pic("🌞", -440, 130, 700).Grows(1.15f, .1f, .5f), .. IceCreamMan(420)])));
    }

    /// <summary>
    /// Asks about the fog, lightning, thunder, wind, balloon, goat, Grandma, tower, tornado and
    /// snow. Some lines follow on from the page before (the count that starts at the lightning ends
    /// with "four" at the thunder), so pages can't be swapped freely.
    /// </summary>
    public Node V8()
    {
        // A square spot whose content is already placed: stands isn't moved to x and y, so it has
        // to be built with the same coordinates.
        static Node Here(string name, float x, float y, float size, Node stands) => Spot(name, x, y, size, size, stands);
        // Uses one set of numbers for both the spot and the picture, so the two can't come apart.
        // A picture of size 500 gets a spot of 500 by 500.
        static Node Thing(string name, Sprite picture, float x, float y, float size) => Here(name, x, y, size, Pic(picture, x, y, size));
        // Builds the same node as Thing; the pages use it for what is in the sky.
        static Node Air(string name, Sprite picture, float x, float y, float size) => Here(name, x, y, size, Pic(picture, x, y, size));
        // For figures made of several pieces, such as Owl with his fog. The spot is fixed at y -90
        // and 480 across however large the pieces are, and x moves only the spot: the pieces must
        // carry the same x themselves, as with -540 for both the penguin and its spot.
        static Node Somebody(string name, float x, params IEnumerable<IPiece?> with) => Here(name, x, -90, 480, AsOne(with));
        // The goat, and what it eats. Moves takes the place to go to and not a distance: with x
        // 430 the food starts at 200, -20 and goes to 245, -80, which is 45 nearer to the goat,
        // and Grows takes it down to half its size. Both begin at .6 so that it shrinks on the way
        // to the mouth.
        static Node Goat8(float x, Sprite eats) => AsOne(Pic(Goat, x, -150, 560), Pic(eats, x - 230, -20, 230).Moves(x - 185, -80, .6f, 1).Grows(.5f, .6f, 2));

        // The places of the spots differ from page to page because the pictures have different
        // widths, so check for overlap when one is replaced. Or takes one more choice, either a
        // bare emoji or a named node; the nodes are built at x 0, where they don't line up with a
        // free place in the row. After the tenth page Ends gives the line about the cake, and
        // Farewell takes two pairs of lines and view: the goat beside the vanishing cake, then the
        // bus.
        return QuizzesOnPages.ClosingOnPages(new C8_L19_V8(), Place.Garden, Grows.Cake, "mei",
            new QuestionPage("<by=owl>I couldn't see my own beak.\nWhat was the weather like?", "foggy", View(Place.Hills, 1.3f, 0, 60,
                Somebody("sunny", -530, Friend("owl", -530, Pose.Drink, 1.1f, -410, "🧃").PutsOn("🕶️"), Pic("🌞", -340, 250, 250)),
                Somebody("foggy", 10, Friend("owl", 10, Pose.Eyes, 1.1f, -410), Pic(Mist, 10, -230, 760), Pic(Mist, 10, 0, 700)),
                Somebody("rainy", 550, Pic("🌧️", 550, 290, 300), Friend("owl", 550, Pose.Hold, 1.1f, -410, "☂️"))), "Was that you, Owl?").Or(Somebody("snowy", 0, Friend("owl", 0, Pose.Shoulders, 1.1f, -410).PutsOn("🧣"), Pic("🌨️", 0, 290, 300)))
                .Then(View(Place.Hills, 1.15f, 0, 20, [Friend("owl", -230, Pose.Eyes, 1.4f, -430), Friend("pip", 230, Pose.Eyes, 1.6f, -430), .. Fog(2200, 700).Take(2).Select(Faint)])),
            new QuestionPage("It was very bright,\nand it was there for one second.", "lightning", View(Place.Street, Mood.Night, 1.3f, 120, 60,
                Here("lamp", -520, 0, 480, LampPost(-520, 860)), Air("moon", "🌕", 20, 170, 400), Air("lightning", Flash, 540, 60, 560)), "Count with me: one, two, three …").Or("🕯️")
                .Then(View(Place.Street, 1.15f, 0, 20, Flat("flash", 0, 0, 1960, 1120, "#FFFFFFB8", 0), Pic(Flash, 220, 60, 860).Wobbles(6, .1f), Friend("fox", -460, Pose.Eyes, 1.2f, -430).Feels(Feeling.Surprised))),
            new QuestionPage("… four! Boom! All the cups jumped.\nWhat was it?", "thunder", View(Place.Garden, Mood.Rain, 1.3f, -160, 60,
                AsOne(Table(-500, Ground, 480, 170), Pic("☕", -610, -120, 170).Bobs(0, 60, .3f).Bobs(0, 60, 1.2f), Pic("☕", -400, -120, 170).Bobs(0, 60, .5f).Bobs(0, 60, 1.4f)),
                Air("thunder", Thunder, -510, 190, 480), Air("wind", Wind, 30, 190, 480),
                Air("lightning", Flash, 560, 190, 480)), "It was about a mile away.").Or(Air("tornado", Tornado, 0, 190, 480))
                .Then(View(Place.Kitchen, Mood.Night, 1.15f, 0, 20,
                    [Friend("mei", -480, Pose.Ears, 1.2f, -430), Table(300, Ground, 900, 240),
                        .. SideBySide(3, 260).Select((x, i) => Pic("☕", 300 + x, -20, 230).Bobs(0, 170, .1f + i * .1f).Bobs(0, 120, .8f + i * .1f).Bobs(0, 170, 1.5f + i * .1f))])),
            new QuestionPage("We didn't want to go to the sea.\nWho blew us there?", "wind", View(Place.Beach, 1.3f, 100, 60,
                Air("fog", FogHimself, -520, 110, 480), Air("wind", Wind, 20, 110, 480), Air("thunder", Thunder, 560, 110, 480)), "But it was a nice sea.").Or(Air("lightning", Flash, 0, 110, 480))
                .Then(View(Place.Sea, 1.15f, 0, 20, Pic(Wind, -620, 160, 620), InTheBasket("balloon", 12, Pose.Cheer).At(-200, -90).Moves(40, -90, .1f, 1.6f))),
            new QuestionPage("It has no wheels and no wings,\nand we landed in it.", "balloon", View(Place.Hills, Mood.Evening, 1.3f, -60, 60,
                Thing("bus", "🚌", -560, -130, 500), Thing("balloon", Balloon, 40, 10, 760), Thing("plane", "✈️", 590, -110, 460)), "Bump! But we landed.").Or("🚂")
                .Then(View(Place.Garden, 1.15f, 0, 20, Pic(Balloon, -330, 400, 900).Moves(-330, 90, 0, .8f), Friend("mei", 220, Pose.Cheer, 1.15f, -430), Friend("fox", 600, Pose.SitOnTheGround, 1.1f, -430))),
            new QuestionPage("She got on without a ticket,\nand ate the map.", "goat", View(Place.Mountains, Mood.Snow, 1.3f, 0, 60,
                Somebody("penguin", -540, Friend("🐧", -540, Pose.Hold, 1.3f, -410, "📷")), Somebody("goat", 20, Friend("🐐", 20, Pose.Hold, 1.2f, -410, "🎒")), Somebody("bear", 560, Friend("bear", 560, Pose.Hold, 1.1f, -410, "🧳"))), "She said it was dry.").Or(Somebody("fox", 0, Friend("fox", 0, Pose.Hold, 1.1f, -410, "☂️")))
                .Then(View(Place.Mountains, 1.15f, 0, 20, Pic(Goat, 60, -80, 760), Pic("🗺️", -330, 60, 330).Moves(-215, 0, .6f, 1).Grows(.5f, .6f, 2))),
            new QuestionPage("\"You're late!\" said somebody with a plate.\nWho was it?", "Grandma", View(Place.Garden, 1.3f, 200, 60,
                Somebody("Dad", -540, Friend("dad", -540, Pose.Hold, 1.05f, -410, "🍅")), Somebody("Owl", 0, Friend("owl", 0, Pose.Hold, 1.1f, -410, "🔍")), Somebody("Grandma", 550, Friend("grandma", 550, Pose.Carry, 1.1f, -410, "🍽️"))), "Her bus was on time.").Or(Somebody("Mum", 0, Friend("mum", 0, Pose.Hold, .95f, -380, "💐")))
                .Then(View(Place.Garden, 1.15f, 0, 20, [Pic("🚌", -600, -60, 620), Friend("grandma", -40, Pose.Carry, 1.25f, -430, "🍽️"), .. Table4(560)])),
            new QuestionPage("We went round it nine times.\nIt was always four o'clock!", "tower", View(Place.River, 1.2f, 0, 60,
                Thing("lighthouse", "lighthouse", -620, -120, 560), Thing("windmill", "windmill", 0, -120, 560), Thing("tower", "clock-tower", 620, -120, 560)), "The clock was broken.").Or("🏰")
                .Then(View(Place.Hills, 1.15f, 0, 20, Pic("clock-tower", 330, 0, 900), Square(355, -350), InTheBasket("balloon", -8, Pose.PointUp).At(-700, 0).Moves(-300, -70, .1f, 1.2f))),
            new QuestionPage("It danced across the field,\nand took the farmer's socks.", "tornado", View(Place.Farm, 1.3f, -200, 60,
                Air("tornado", Tornado, -520, 60, 480), Air("thunder", Thunder, 20, 60, 480), Air("lightning", Flash, 560, 60, 480)), "Now the goat has them.").Or("🐑")
                .Then(View(Place.Farm, 1.15f, 0, 20, [Pic(Tornado, -360, 60, 800).Wobbles(8, .1f).Wobbles(8, .7f), Goat8(430, "🧦"), .. new[] { -800f, 40 }.Select(x => Pic("🧦", x, 60, 210).Turns(360, 0, 2))])),
            new QuestionPage("It was cold up there.\nWho had a carrot for a nose?", "snow", View(Place.Snow, 1.3f, 60, 60,
                Somebody("rabbit", -540, Friend("rabbit", -540, Pose.Hold, 1.1f, -410, "🥕")), Thing("snow", "⛄", 0, -90, 600), Somebody("fox", 550, Friend("fox", 550, Pose.Wave, 1.1f, -410, wears: "top hat"))), "Hello, snowman! Oh no, the goat!").Or(Somebody("penguin", 0, Friend("🐧", 0, Pose.Wave, 1.2f, -410)))
                .Then(View(Place.Snow, 1.15f, 0, 20, Pic("⛄", -260, -40, 820), Goat8(430, "🥕"))))
            .Ends("mei", "The cake is ready! Who wants some?")
            .Farewell(
                ([("mei", "Oh no! The goat ate it all!")],
                    View(Place.Garden, Mood.Evening, 1.5f, 0, 100, Friend("grandma", -560, Pose.Hold, 1.4f, -440, "🍽️").Feels(Feeling.Surprised), Pic(Goat, 250, -70, 880),
                        Pic("🍰", -120, -60, 230).Leaves(1.4f))),
                ([("mei", "Let's buy a new cake. It's only ten minutes!"), ("grandma", "By balloon? No, thank you. By bus!")],
                    View(Place.Garden, Mood.Evening, 1.3f, 200, 60, Pic("🚌", -420, -40, 860), Friend("grandma", 250, Pose.Refuse, 1.3f, -430), Friend("mei", 660, Pose.Laugh, 1.15f, -430))));
    }
}
