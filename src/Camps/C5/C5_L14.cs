/*
 * Builds a lesson on six taste words: its cover, places, hosts, words and phrases, and eight
 * scenes, V1 to V8, in which Zarir's soup makes everybody run for water. Words feeds V2 and V3,
 * while V5 and V8 get their friends through Tasted, which looks them up in Tasters.All. V1 and V4
 * only tell a story; V5 and V6 make question pages for AskOnPages. V7 and V8 fill the parts
 * C5_L14_V7 and C5_L14_V8 with lists that are matched by index or by name, then hang the same
 * nodes in the scene, so order and names in those lists have to agree.
 */
namespace Kestova.Camps;

/// <summary>Zarir cooks a soup that tastes of everything at once.</summary>
public sealed class C5_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sweet, sour and spicy", "🌶️");

    /// <summary>
    /// Eight entries, as many as Hosts has and as there are V methods.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Garden,
        Place.Market,
        Place.Kitchen,
        Place.Restaurant,
        Place.Garden,
        Place.Kitchen,
        Place.Market,
    ];

    public override string[] Hosts => ["zarir", "panda", "mei", "bear", "grandma", "owl", "zarir", "rabbit"];

    /// <summary>
    /// The order is relied on: V3 hands over its questions, pages and views in the same one, and V2
    /// takes the first word found in a line. The pictures are the busts that Tasters.Paint draws
    /// under the names "tastes sour" and so on. "sweet" has such a bust but no row in Tasters.All,
    /// so it can't be given to Tasted.
    /// </summary>
    public override Word[] Words =>
    [
        new("sweet", Tasters.Picture("sweet"), "Honey makes Bear sing. It's sweet!", "Bear is eating honey. How does it taste?"),
        new("sour", Tasters.Picture("sour"), "Fox is pulling a funny face. It's sour!", "Fox has tried a lemon. How does it taste?"),
        new("salty", Tasters.Picture("salty"), "Mouse is drinking the whole river. It's salty!", "Mouse has tried the salt. How does it taste?"),
        new("spicy", Tasters.Picture("spicy"), "Panda is a dragon now. It's spicy!", "Panda has tried a chilli. How does it taste?"),
        new("yummy", Tasters.Picture("yummy"), "Rabbit wants the last piece. Yummy!", "Rabbit likes her cake. What does she say?"),
        new("yucky", Tasters.Picture("yucky"), "A sock isn't food, Jun. Yucky!", "Jun doesn't like his sock. What does he say?"),
    ];

    /// <summary>
    /// The first phrase brings its own picture; the second is a bare string turned into a Phrase.
    /// </summary>
    public override Phrase[] Phrases => [("How does it taste?", "😋"), "It's too spicy!"];

    public override Phrase[] Tale => ["Zarir makes soup with honey, lemon, salt and chillies.", "Everybody tries one spoonful and runs to the water."];

    // How long these lines take.
    static float After(params (string Who, string Line)[] lines) => lines.Sum(l => Spoken(l.Line, l.Who).Length);

    /// <summary>Zarir stirs, and over his pot hangs what goes into it.</summary>
    static Node Cooks(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Kitchen, hour, 1.3f, [Friend("zarir", -430, Pose.Cook, 1.5f, -430, wears: "cooks-hat").FacingRight(), .. with]).Bare(Furnishing.Stove);

    /// <summary>It falls into the pot.</summary>
    static Node Falls(Node thing, float at) => thing.Moves(50, -10, at, .5f).Leaves(at + .5f).Sounds("fx:splash", at + .4f);

    /// <summary>
    /// V1 takes slices of both lists to time what is seen. After(taste[..2]) adds up the clips of
    /// the first two lines, so Panda's sour face comes with "Oh! It's sour." In the same way
    /// After(end[..1]) makes Zarir open his mouth as he asks for the water. Add a line and the
    /// slices need another look.
    /// </summary>
    static readonly (string, string)[] taste =
    [
        ("fox", "How does it taste, Panda?"),
        ("panda", "It's sweet."),
        ("panda", "Oh! It's sour."),
        ("panda", "And it's very salty!"),
    ],
        end = [("zarir", "Don't you like my soup? I think it's yummy."), ("zarir", "Oh! Where is the water?")];

    /// <summary>
    /// The first three pages pass from day to night over the same pot. Falls sends a thing to the
    /// fixed point (50, -10) in half a second, so that point belongs to where Cooks puts Zarir and
    /// has to move with him. The lemon starts at 3.2, splashes at 3.6 and is gone at 3.7. The
    /// chillies follow each other by .2, so the tenth starts at 3 + 9 * .2 = 4.8 and is gone at
    /// 5.3.
    /// </summary>
    public Node V1() => Story(
        ([("zarir", "I can make soup! First the honey. It's sweet.")],
            Cooks(Mood.Day,
                Box(60, 150, 34, 230, 17, "#FFC93C", "#F0A52B"), Pic("🍯", 190, 330, 330).Turned(115),
                Pic("🐝", 370, 430, 210).Bobs(0, 25, .2f, 1), Pic("🐝", 390, 260, 210).Bobs(0, 25, .3f, 1))),
        ([("zarir", "Now a lemon. It's sour. And salt! It's salty.")],
            Cooks(Mood.Evening,
            [
                Scenic.Plank(30, 185, 340, 34), Falls(Pic("🍋", 30, 330, 280), 3.2f),
                Friend("mouse", 620, Pose.Hold, 1.8f, -430, "🧂"), .. new Vector2[] { new(350, 90), new(270, 130), new(190, 110), new(120, 60), new(230, 50) }.Select(at => Oval(at.X, at.Y, 26, 26, Color.White)),
            ])),
        ([("zarir", "And now ten chillies!"), ("mouse", "Ten? Zarir, they're very spicy!")],
            Cooks(Mood.Night,
            [
                Scenic.Plank(170, 292, 800, 30), Scenic.Plank(170, 122, 800, 30), .. InRows(10, 5, 150, 170, 170, 300).Select((at, i) => Falls(Pic("🌶️", at.X, at.Y, 170), 3 + i * .2f)),
                Friend("mouse", 690, Pose.Head, 1.7f, -430).Feels(Feeling.Scared),
            ])),
        (taste,
            View(Place.Restaurant, Mood.Evening, 1.6f, 100, 40,
            [
                Friend("fox", -620, Pose.Hold, 1.2f, -430, "🥄"),
                Near("open pot", 700, -250, 480),
                Friend("panda", 30, Pose.Hold, 1.9f, -720, "🥄").FacingRight()
                    .Feels(Feeling.Yummy, After(taste[..1])).Feels(Feeling.Sour, After(taste[..2])).Feels(Feeling.Salty, After(taste[..3])),
            ])),
        ([("panda", "Help! It's too spicy!"), ("fox", "Water! I need water!")],
            View(Place.Street, Mood.Evening, 1.3f,
                Friend("mouse", 560, Pose.Run, 1.5f, -420).FacingRight().Feels(Feeling.Spicy).Moves(680, -420, 0, 4),
                Friend("panda", 40, Pose.Run, 1.2f, -420).FacingRight().Feels(Feeling.Spicy).Moves(160, -420, 0, 4),
                Friend("fox", -560, Pose.Run, 1.3f, -430).FacingRight().Feels(Feeling.Spicy).Moves(-430, -430, 0, 4))),
        (end,
            View(Place.River, Mood.Evening, 1.3f,
                Friend("zarir", -560, Pose.Eat, 1.5f, -430, "🥣").Feels(Feeling.Spicy, After(end[..1])).Does(Pose.Mouth, After(end[..1])),
                Friend("panda", 120, Pose.Drink, 1.3f, -420, "🪣"),
                Friend("mouse", 650, Pose.Drink, 1.7f, -420, "🪣"))));

    // Everybody tries something from Zarir's basket, each at home.
    public Node V2()
    {
        return Story(
            Tries("bear", "Mmm, honey! It's sweet.", Place.Garden, Mood.Day, Friend("bear", -330, Pose.Eat, 1.5f, -420, "🍯").Feels(Feeling.Yummy), Pic("beehive", 560, -190, 520), Pic("🐝", 300, 160, 200).Moves(230, 130, .2f)),
            Tries("fox", "Ooh, the lemon is sour!", Place.Market, Mood.Evening, Friend("fox", -330, Pose.Eat, 1.45f, -420, "🍋").Feels(Feeling.Sour).Trembles(.3f), Pic("🍋", 330, -270, 330), Pic("🍋", 620, -250, 370), Pic("🍋", 480, -30, 330)),
            Tries("mouse", "There is too much salt. It's salty!", Place.Kitchen, Mood.Day, Friend("mouse", -330, Pose.Mouth, 2.1f, -420).Feels(Feeling.Salty), Pic("salt jar", 460, -80, 760)),
            Tries("panda", "Hot, hot, hot! The chilli is spicy.", Place.Snow, Mood.Night, Friend("panda", -200, Pose.Shout, 1.45f, -420).FacingRight().Feels(Feeling.Spicy), Pic("🔥", 340, 0, 520).Grows(1.2f, .2f, .8f), Pic("🌶️", -700, -280, 300)),
            Tries("rabbit", "Yummy! I want more cake.", Place.Party, Mood.Evening, Friend("rabbit", -360, Pose.Eat, 1.35f, -420, "🍰").Feels(Feeling.Yummy), Pic("🎂", 420, -130, 660)),
            Tries("jun", "This isn't cheese. It's a sock! Yucky!", Place.Bedroom, Mood.Day, Friend("jun", -330, Pose.Eat, 1.45f, -420, "🧦").Feels(Feeling.Yucky), Friend("mouse", 470, Pose.Eat, 1.8f, -420, "🧀").Feels(Feeling.Yummy)));

        ((string, string)[], Node) Tries(string who, string line, Place place, Mood hour, params IEnumerable<IPiece?> there) =>
            ([(who, line)], View(place, hour, 1.3f, [.. there, Panel("word", 600, 410, 430, 150, Color.White, Text(Words.First(w => line.Contains(w.Text, StringComparison.OrdinalIgnoreCase)).Text, 90, 0, 0, 400, 140, weight: 800))]));
    }

    /// <summary>
    /// Six questions, six pages and six views, all in the order of Words, so a change of order
    /// there has to be made in each list here too. The new questions ask who it is, and therefore
    /// none of them gives the friend's name away. The two views in besides belong to no word: Owl
    /// has cheese and Duck has bread, so neither is an answer to a question about honey, lemon,
    /// salt, chilli, cake or sock.
    /// </summary>
    public Node V3() => TellAndAsk(Words.Retold(
        ("", "Bees make it, and it's sweet. Who likes it?"),
        ("", "Whose food is too sour?"),
        ("", "Too salty! Who is drinking the river?"),
        ("", "Whose food is too spicy?"),
        ("", "Yummy! Who loves cake?"),
        ("", "Yucky! That isn't food. Who has it?")),
    [
        Page(Place.Garden,
            Friend("bear", -20, Pose.Sing, .78f).Feels(Feeling.Sings),
            Pic("🐝", 330, 130, 80).Moves(300, 0, .2f, .8f),
            Big("🍯", 250, -210, 230)),
        Page(Place.Garden, Mood.Evening,
            Friend("fox", -30, Pose.Mouth, .82f).Feels(Feeling.Sour).Trembles(.2f),
            Big("🍋", 250, -200, 240)),
        Page(Place.River, Mood.Evening,
            Friend("mouse", -20, Pose.Drink, 1.15f, holds: "🪣").Feels(Feeling.Salty),
            Big("🧂", 260, -190, 240)),
        Page(Place.Kitchen, Mood.Night,
            Friend("panda", 130, Pose.Run, .78f).Feels(Feeling.Spicy),
            Pic("🔥", 30, -20, 130).Moves(-85, -15, .2f, .7f).Grows(1.5f, .2f, .7f),
            Pic("🌶️", -170, -310, 150)),
        Page(Place.Party, Mood.Evening,
            Friend("rabbit", -20, Pose.Eat, .82f, holds: "🍰").Feels(Feeling.Yummy),
            Pic("❤️", 210, 60, 110).Comes(.4f),
            Big("plate", 250, -240, 200)),
        Page(Place.Bedroom,
            Friend("jun", -20, Pose.Mouth, .9f).Feels(Feeling.Yucky),
            Big("🧦", 250, -190, 260))
    ],
    [
        // The taste stays with them.
        View(Place.Garden, Mood.Evening, 1.3f, Friend("bear", -90, Pose.Eat, 1.25f, -400, "🥄").Feels(Feeling.Yummy), Pic("🍯", 290, -220, 380), Pic("🐝", 330, 330, 150).Moves(260, 60, .3f, .8f)),
        View(Place.Kitchen, Mood.Day, 1.3f, Friend("fox", -60, Pose.Head, 1.4f, -400).Feels(Feeling.Sour).Trembles(.2f).Grows(.85f, .5f, 1), Pic("🍋", 290, -230, 330)),
        View(Place.River, Mood.Evening, 1.3f, Friend("mouse", -90, Pose.Drink, 1.7f, -400, "🪣").Feels(Feeling.Salty).Round(1), Pic("🧂", 290, -210, 360), Pic("🐟", -640, -330, 200).Moves(-360, -330, .3f, .8f)),
        View(Place.Snow, Mood.Day, 1.3f, Friend("panda", 100, Pose.Shout, 1.2f, -400).Feels(Feeling.Spicy), Pic("🔥", -230, 60, 330).Grows(1.5f, .2f, .8f), Pic("🌶️", 330, -300, 220)),
        View(Place.Kitchen, Mood.Night, 1.3f, Friend("rabbit", 0, Pose.Eat, 1.15f, -400, "🍰").Feels(Feeling.Yummy).Does(Pose.Hug, 1.2f), Pic("🎂", -290, -230, 330), Pic("❤️", 260, 230, 210).Comes(.5f)),
        View(Place.Bathroom, Mood.Day, 1.3f, Friend("jun", -40, Pose.BrushTeeth, 1.25f, -400).Feels(Feeling.Yucky), Pic("🧦", 290, -150, 400).Wobbles(10, .3f).Wobbles(10, 1)),
    ],
    // They have no honey.
    besides:
    [
        View(Place.Forest, Mood.Day, 1.3f, Friend("owl", -60, Pose.Eat, 1.35f, -400, "🧀").Feels(Feeling.Yummy), Pic("🧀", 290, -230, 330)),
        View(Place.Farm, Mood.Day, 1.3f, Friend("duck", -60, Pose.Eat, 1.3f, -400, "🍞").Feels(Feeling.Yummy), Pic("🍞", 290, -230, 340)),
    ]);

    // Sugar and salt look alike, until somebody tastes them.
    public Node V4()
    {
        // It gets late in the kitchen.
        static Node Near(Mood hour, float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Kitchen, hour) { Without = Furnishing.Table }, zoom, x, 40, there);
        // The local Near hides the helper of the same name throughout this method, which is why
        // the fairy lights are fetched with Kit.Near. It takes the table out of the kitchen, and
        // the pages with the salt jar and the pot bring their own in its place. Three pages play
        // by day, two in the evening and two at night. Some speakers carry a mood after the name,
        // as in "pip scared".
        return TalkInPictures(
            View(Place.Garden, Mood.Night, 1.3f, Kit.Near("fairy lights", 0, 410, 1900), Friend("bear", 0, Pose.Dance, 1.25f, NearFeet).Feels(Feeling.Yummy), Friend("pip", -580, Pose.Clap, 1.2f, NearFeet), Friend("robot", 600, Pose.Dance, 1.15f, NearFeet)),
            ("pip", "Robot, how does my cake taste?", Near(Mood.Day, 1.3f, 0, Friend("pip", -400, Pose.Hold, 1.4f, NearFeet, "🍰"), Friend("robot", 420, Pose.Clap, 1.3f, NearFeet))),
            ("robot", "Beep! It's salty.", Near(Mood.Day, 1.7f, -200, Friend("robot", -60, Pose.Eat, 1.65f, -600, "🍰").Trembles(.4f).Trembles(1.6f), Pic("🚨", -60, 400, 210).Wobbles(12, .3f).Wobbles(12, 1))),
            ("pip salty", "Salty? But a cake is sweet!", Near(Mood.Day, 1.8f, 200, Friend("pip", 0, Pose.Eat, 1.8f, -560, "🍰").Feels(Feeling.Salty))),
            ("robot", "Pip, is this your sugar?", Near(Mood.Evening, 1.4f, 0, Friend("robot", -460, Pose.Point, 1.25f, NearFeet).FacingRight(), Table(280, NearFeet, 720, 200, "#FFB07A"), Pic("salt jar", 280, 33, 560))),
            ("pip scared", "Oh no! That's the salt!", Near(Mood.Evening, 1.9f, -100, Friend("pip", -440, Pose.Head, 1.55f, -520).Feels(Feeling.Scared), Pic("salt jar", 380, 10, 860))),
            ("robot surprised", "Then what is in my soup?", Near(Mood.Night, 1.5f, 200, Friend("robot", -430, Pose.Shrug, 1.3f, NearFeet), Table(300, NearFeet, 680, 200, "#FFB07A"), Pic("pot", 300, -70, 500).Floating())),
            ("pip laughs", "Sugar! It's a very sweet soup.", Near(Mood.Night, 1.4f, 0, Friend("pip", -600, Pose.Laugh, 1.2f, NearFeet),
                Friend("bear", 40, Pose.Drink, 1.35f, NearFeet, "pot").Feels(Feeling.Yummy), Friend("robot", 680, Pose.Mouth, 1.1f, NearFeet).Feels(Feeling.Surprised))));
    }

    // Everybody has tasted something else. What comes of it is seen at once.
    public Node V5()
    {
        // Each page asks for one of the five names in Tasters.All, and no name is asked for twice.
        // The answer has to be among the three names in brackets, or no spot on the page could be
        // the right one. It stands first, third, second, first and third, so the place gives no
        // hint. The last view of each page shows what comes of the answer.
        return AskOnPages(Place.Restaurant, "zarir",
            Says(Place.Garden, Mood.Day, "Ooh! It's too sour! Who says that?", "sour", "Honey helps. But run, Fox!", ["sour", "yummy", "salty"],
                View(Place.Garden, Mood.Evening, 1.3f, [Friend("fox", -330, Pose.Run, 1.5f, -420, "🍯").AtIt(), .. new Vector2[] { new(330, 330), new(520, 30), new(800, 260) }.Select(at => Pic("🐝", at.X, at.Y, 250).Moves(at.X - 60, at.Y, .1f, 2))])),
            Says(Place.CampSite, Mood.Evening, "Water, please! It's too spicy. Who says that?", "spicy", "Wait, Panda! My sausage is nearly ready.", ["yucky", "salty", "spicy"],
                View(Place.CampSite, Mood.Night, 1.3f, Friend("panda", -360, Pose.Shout, 1.45f, -420).FacingRight().Feels(Feeling.Spicy), Pic("🔥", 60, 40, 380), Pic("sausage", 300, 0, 260), Friend("zarir", 600, Pose.Point, 1.4f, -420)).Bare(Furnishing.Fire)),
            Says(Place.Party, Mood.Evening, "Yummy! Who wants more?", "yummy", "More? There isn't any more!", ["spicy", "yummy", "sour"],
                View(Place.Party, Mood.Night, 1.3f, Friend("rabbit", -60, Pose.SitOnTheGround, 1.6f, -420).Round(1).Feels(Feeling.Yummy), Pic("plate", -640, -340, 330), Pic("plate", 560, -340, 330), Friend("mouse", 760, Pose.Cry, 1.4f, -420))),
            Says(Place.River, Mood.Day, "It's too salty! Who says that?", "salty", "Mouse! Leave some water for the fish!", ["salty", "yucky", "spicy"],
                View(Place.River, Mood.Evening, 1.5f, Friend("mouse", -200, Pose.Drink, 2, -420, "🪣").Feels(Feeling.Salty).Round(1), Pic("🐟", 420, -280, 300).Wobbles(12, .2f).Wobbles(12, 1), Pic("🐠", 730, -320, 230).Wobbles(12, .5f))),
            Says(Place.LivingRoom, Mood.Evening, "Yucky! It smells of feet. Who says that?", "yucky", "A sock! That's what my soup needed.", ["sour", "yummy", "yucky"],
                View(Place.Kitchen, Mood.Evening, 1.3f, Friend("jun", -600, Pose.Throw, 1.3f, -420, "🧦").FacingRight().AtIt().Feels(Feeling.Yucky), Near("open pot", 150, -190, 640), Pic("🧦", 150, 190, 300).Moves(150, 80, .1f, 1), Friend("zarir", 690, Pose.Clap, 1.4f, -420)).Bare(Furnishing.Stove)));

        // Zip pairs the three names with the three x values and stops at the shorter list, so a
        // fourth name would be dropped without a word. Spots 480 wide and 590 apart leave 110
        // between them. Tasted is called twice because Spot takes two nodes, and each call makes a
        // new one. Both get the same x as the spot itself, since what a Spot holds is placed on
        // the stage and not within the spot.
        static QuestionPage Says(Place place, Mood hour, string line, string answer, string reply, string[] three, Node then) => new QuestionPage(line, answer, View(place, hour, 1.3f,
            three.Zip([-590f, 0, 590], (name, x) => Spot(name, x, -100, 480, 640, Tasted(name, x), Tasted(name, x)))), reply).Then(then);
    }

    /// <summary>
    /// Makes a new friend on each call, with the food and the face that belong to the taste. Mouse
    /// is drawn 1.35 times larger than the others: the usual 1.3 becomes 1.755, and the .92 from V8
    /// becomes 1.242.
    /// </summary>
    static Node Tasted(string taste, float x, float size = 1.3f)
    {
        // First throws if the name isn't in Tasters.All, so a misspelt taste fails when the scene
        // is built, not when a child taps.
        var (_, who, feeling, food) = Tasters.All.First(t => t.Name == taste);
        return Friend(who, x, Pose.Hold, who == "mouse" ? size * 1.35f : size, -420, food).Feels(feeling);
    }

    public Node V6()
    {
        // The pages go through the six words in the order of Words, and the two wrong words in
        // each never include the one in square brackets. In every page the first view goes with
        // the reading and the second shows what follows. On the last page the sock is listed
        // between "open pot" and "open pot front", so it floats in the pot and not before it.
        return AskOnPages(Place.Garden, "owl",
            Needs("The bees want Bear's breakfast. It must be [sweet]!", "salty, spicy", "Bees know what's sweet.",
                View(Place.Garden, Mood.Day, 1.3f, Friend("bear", -400, Pose.Hold, 1.4f, NearFeet, "🍯"), Pic("🐝", 130, 200, 260), Pic("🐝", -760, 260, 200), Pic("🐝", 250, -60, 190)),
                View(Place.River, Mood.Day, 1.3f, [Friend("bear", -200, Pose.Cheer, 1.3f, -560).Feels(Feeling.Scared).Meant(), Pic("🍯", -200, 290, 250), Near("swell", 0, -430, 2100), .. new Vector2[] { new(-640, 260), new(260, 330), new(560, 130), new(760, 330) }.Select(at => Pic("🐝", at.X, at.Y, 230).Moves(at.X * .85f, at.Y - 30, .2f, 1.5f))])),
            Needs("Fox is biting into a lemon. Ooh! It's so [sour]!", "sweet, yummy", "Lemons make you pull a face.",
                View(Place.Hills, Mood.Evening, 1.3f, Pic("🍋", -760, -270, 300), Friend("fox", -230, Pose.Eat, 1.4f, NearFeet, "🍋")),
                View(Place.Hills, Mood.Evening, 2.2f, Friend("fox", 0, Pose.Head, 2, -860).Feels(Feeling.Sour).Trembles(.2f).Meant(), Pic("🍋", 700, -230, 400))),
            Needs("Mouse is drinking sea water. Yuck! It's too [salty]!", "sour, sweet", "The sea is salty, and so are tears.",
                View(Place.Beach, Mood.Day, 1.3f, Friend("mouse", -300, Pose.Drink, 1.9f, NearFeet, "🪣")),
                View(Place.Beach, Mood.Evening, 1.3f, Friend("mouse", -260, Pose.Cry, 2, NearFeet).Feels(Feeling.Cries), Pic("🐟", 330, -110, 200).Wobbles(12, .2f).Wobbles(12, 1))),
            Needs("Careful, Panda! That little red thing is very [spicy]!", "yummy, salty", "One spicy bite, and Panda can fly!",
                View(Place.Market, Mood.Day, 1.4f, Friend("panda", -300, Pose.Hold, 1.4f, NearFeet, "🌶️")),
                View(Place.Hills, Mood.Evening, 1.9f, 0, -480, Pic("🔥", 60, -330, 380).Turned(180), Friend("panda", 60, Pose.Fly, 1.3f, -600).Feels(Feeling.Spicy).Bobs(0, 50, .1f).Bobs(0, 50, 1).Meant(), Near("cloud", 760, -330, 620), Near("cloud", -800, 330, 520))),
            Needs("Rabbit wants more, more, more! It's so [yummy]!", "yucky, sour", "Yummy! Even the plate is clean.",
                View(Place.Restaurant, Mood.Evening, 1.3f, Friend("rabbit", -330, Pose.Eat, 1.45f, NearFeet, "🍰").Feels(Feeling.Yummy)),
                View(Place.Restaurant, Mood.Night, 1.6f, Friend("rabbit", 0, Pose.Hold, 1.35f, -430, "plate").Feels(Feeling.Yummy), Pic("✨", 330, -60, 300).Comes(.4f))),
            Needs("Who has cooked a sock? Pooh, that's [yucky]!", "sweet, spicy", "Yucky! Not even the dog wants it.",
                View(Place.Kitchen, Mood.Evening, 1.3f, Friend("zarir", -640, Pose.Shrug, 1.4f, NearFeet), Near("open pot", 60, -200, 600), Pic("🧦", 60, 10, 330).Floating(), Near("open pot front", 60, -200, 600)).Bare(Furnishing.Stove),
                View(Place.Garden, Mood.Night, 1.3f, Friend("🐶", -330, Pose.Nose, 1.5f, NearFeet).Feels(Feeling.Yucky), Pic("🧦", 330, -190, 460), Pic("💨", 430, 200, 330).Comes(.2f))));

        // The answer isn't handed over separately: ToRead gets it only inside line, in square
        // brackets. A sentence without them would have no word to ask for.
        static QuestionPage Needs(string line, string others, string told, Node waits, Node then) => ToRead(line, others, told, waits).Then(then);
    }

    /// <summary>
    /// Nothing here is right or wrong, so each dish needs a reply to all three opinions. A row
    /// holds them in the order yummy, so-so, yucky, the same as the buttons further down; swap one
    /// without the other and Zarir answers what nobody said.
    /// </summary>
    public Node V7()
    {
        (Sprite Food, string Line, string Yummy, string SoSo, string Yucky)[] menu =
        [
            ("🍦",
                "Here is some ice cream. Do you like it?", "Me, too! I can eat ten.", "So-so? Then I can eat it for you!",
                "Yucky? Good! Then it's all for me."),
            ("🍋",
                "Here is a lemon. Do you like it?", "Wow! You aren't even pulling a face.", "Put some honey on it. Then it's sweet.",
                "You're right. It's very sour!"),
            ("🌶️",
                "Here is a red chilli. Do you like it?", "Yummy? You're a little dragon!", "Here is some water for you.",
                "It's too spicy for me, too."),
            ("🥦",
                "This is broccoli. Do you like it?", "Good! Now you're as strong as Bear.", "Look, it's a little tree!",
                "Give it to Rabbit. She likes it."),
            ("🍲",
                "And this is my soup! Do you like it?", "Really? You're my best friend!", "So-so is good. Panda ran away!",
                "Oh dear. I think I need a cookbook."),
        ];
        // Text and clip are given separately, so a change to one sentence has to be made in both.
        // The part waits 1.3 seconds, says this to the end and only then starts the questions.
        var part = new C5_L14_V7
        {
            introContent = "Sit down, please! I'm cooking for you.",
            introClip = Spoken("Sit down, please! I'm cooking for you."),
        };
        // Asked without an answer, since C5_L14_V7 compares the tap with nothing. The number of
        // problems also sets how many cooks and replies Lacks calls for.
        part.problems = [.. menu.Select(m => Ask(m.Line))];
        // The rows become one list of fifteen, read by ClickBtn at itemIdx + questionNum *
        // btnsList.Length. "So-so." to the broccoli is 1 + 3 * 3 = 10, "Look, it's a little tree!"
        // A fourth button would therefore need a fourth reply in every row.
        part.answerContentList = [.. menu.SelectMany(m => new[] { m.Yummy, m.SoSo, m.Yucky })];
        // Made from the finished list, so it can't move above the line before it. If a clip is
        // missing, ClickBtn leaves the mark up for another second after the reply.
        part.answerAudioList = Spoken(part.answerContentList);
        // He stands behind the table, and tries everything himself.
        static Node Cook(Pose pose, Feeling feeling, Sprite? holds = null) => Friend("zarir", -590, pose, 1.4f, -390, holds, "cooks-hat").Feels(feeling).Meant();
        // One cook for each row of menu, in the same order; a sixth dish without a sixth cook
        // would throw where cooks[i] is read. They share one place and size, so Zarir only seems
        // to change his pose from dish to dish.
        Node[] cooks = [Cook(Pose.Eat, Feeling.Yummy, "🍦"), Cook(Pose.Eat, Feeling.Sour, "🍋").Trembles(.4f), Cook(Pose.Mouth, Feeling.Spicy).Trembles(.4f), Cook(Pose.Eat, Feeling.None, "🥦"), Cook(Pose.Cheer, Feeling.Proud)];
        // This one beckons during the introduction, until the first question brings on a cook from
        // the list above.
        var host = Cook(Pose.Beckon, Feeling.None);
        // The dishes lie on one and the same spot, so no more than one may be seen at a time.
        Node[] dishes = [.. menu.Select(m => Figure(m.Food, 250, 160, 430, new Springy()))];
        // Bundles the dishes into one node that changes with the question. It is made before the
        // buttons because the crumbs have to name it as the thing they replace.
        var served = WithEachQuestion(dishes);
        // The part shows just the entry at questionNum when it tells a question. Here that entry
        // is the cook, who takes the place of host, and not the dish, which served looks after.
        part.quizItemsList = [.. menu.Select((m, i) => Later(AsOne(new Instead { of = host }, cooks[i])))];
        (string Text, Sprite Face, Sprite Around)[] answers = [("Yummy!", "😋", "💛"), ("So-so.", "😐", "💭"), ("Yucky!", "🤢", "💨")];
        // The index of an answer is also the itemIdx that the part gets, so this order decides
        // which reply is heard.
        part.btnsList = [.. answers.Select((a, i) =>
        {
            // The buttons stand at -170, 250 and 670. Whatever is added to "right" counts from the
            // button, so (1 - i) * 420 leads back to the dish at 250: from the third, 670 - 420 =
            // 250, with a picture 360 to either side at -110 and 610. The crumbs use the same 420
            // from the first button. They replace the dish only while the mark is up, and ClickBtn
            // hides it again before the next question.
            var button = Panel(a.Text,
                250 + (i - 1) * 420,
                -250, 380, 220, Color.White,
                RightMark(380, 220),
                Pic(a.Face, 0, 35, 150),
                Text(a.Text, 62, 0, -72, 350, weight: 800));
            // What the child thinks of it flies round the dish.
            foreach (var side in new[] { -1, 1 }) button["right"].Add(Pic(a.Around, (1 - i) * 420 + side * 360, 440, 210, new Springy()));
            // Who likes it leaves crumbs.
            if (i == 0) button["right"].Add(AsOne(new Instead { of = served }, Pic("crumbs", 420, 250, 250)));
            // ClickItem lets a tap through only while canClick holds, and ClickBtn closes the
            // question first, so a second tap during the reply does nothing.
            return button.Calls(part.ClickItem, i);
        })];
        // Listed from back to front. host and the other cooks come before the cloth and the table
        // edge, which therefore cover their legs, while plates and dish lie on top. The buttons
        // come last, so that what flies round the dish is seen in front of it.
        return On(Place.Restaurant,
            Scene(part,
            [
                Landscape(new(Place.Restaurant, Mood.Evening), 1.3f, 0, 60),
                host,
                .. part.quizItemsList,
                Box(0, -420, 2000, 500, 0, "#D94862"), TableEdge(-100, "#F2647A"),
                Oval(250, -60, 660, 120, "#FFFFFF", "#C9D8EE"), Oval(250, -52, 480, 70, "#E6EFFA"),
                Pic("🕯️", 800, 110, 330),
                Pic("🫖", -780, -230, 260), Pic("🧂", -540, -245, 210),
                served,
                .. part.btnsList,
            ]));
    }

    // First the soup is cooked, and each thing does something to the cook. Then friends try it at the river.
    public Node V8()
    {
        // The table and the pot share this x. The shelf is at 190 too, and the ingredients are
        // spread on both sides of it.
        const float pot = 190;
        // Plays the cook in the pages for honey, lemon, salt and chilli, at one place and size.
        // For the water he sits in a bath, so that page makes its own friend.
        static Node Cook(Pose pose, Feeling feeling, Sprite? holds = null) => Friend("zarir", -200, pose, 1.42f, -430, holds, "cooks-hat").Feels(feeling);
        // Each name is what an Ask below gives as its answer. There must be as many of these as of
        // friends, because C5_L14_V8 takes the first half of its buttons for the first half of the
        // questions: 10 / 2 = 5.
        Node[] food =
        [
            Food("honey", "🍯", -270, 300), Food("lemon", "🍋", -260, 0), Food("salt", "🧂", 190, 300), Food("chilli", "🌶️", 640, 0), Food("water", "glass of water", 640, 300),
        ];
        // Five spots 375 apart, from -750 to 750, each 350 wide, so 25 stays free between them.
        // Their order is also that of the pages given to Fills, where Rabbit's party comes first
        // because "yummy" does.
        Node[] friends = [.. new[] { "yummy", "sour", "salty", "spicy", "yucky" }.Select((taste, i) => Spot(taste, (i - 2) * 375, -130, 350, 560, Tasted(taste, (i - 2) * 375, .92f), Tasted(taste, (i - 2) * 375, .92f)))];
        // The question is repeated only on the first panel: the part turns this off, and lets a
        // wrong tap move on, when it reaches the number in quizIdxListForPanel.
        var part = new C5_L14_V8 { needRepeatQuizQuestion = true };
        // The same four nodes go to Fills, which puts a page in their place, and to ThenTap, which
        // sets them on the stage. New copies for either would leave the old table and pot standing
        // in the middle of a page.
        Node[] kitchen = [Flat("shelf", 190, 170, 1240, 34, "#A9704A", 12), Table(pot, Ground, 1240, 250, "#FFB07A"), Kit.Near("open pot", pot, 20, 520), Friend("zarir", -730, Pose.Beckon, 1.3f, -400, wears: "cooks-hat")];
        // Pages are matched with food by order alone: honey, lemon, salt, chilli, water. kitchen
        // is passed along so that shelf, table, pot and the beckoning Zarir give way as well as
        // the other food.
        Fills(food, kitchen,
            Close(Place.Garden, Cook(Pose.Run, Feeling.Scared), Pic("🍯", 330, -260, 330), Pic("🐝", 600, 230, 300).Moves(430, 190, .1f), Pic("🐝", 850, 30, 260).Moves(700, 30, .1f)),
            Close(Place.Kitchen, Mood.Evening, Cook(Pose.Eat, Feeling.Sour, "🍋").Trembles(.2f), Pic("🍋", 480, -200, 460)),
            Close(Place.Beach, Cook(Pose.Mouth, Feeling.Salty), Pic("salt jar", 480, -90, 680)),
            Close(Place.Snow, Mood.Night, Cook(Pose.Shout, Feeling.Spicy).FacingRight(), Pic("🔥", 420, 0, 520).Grows(1.3f, .1f, .8f)),
            Close(Place.Bathroom, Bath(60, -220, 1080, Friend("zarir", 60, Pose.Drink, 1.35f, -360, "🪣").Feels(Feeling.Happy).Meant())).Bare());
        // The second list is empty because beside the friends there is only the river on their
        // panel, and each page brings a whole view of its own.
        Fills(friends, [],
            Close(Place.Party, Mood.Evening, Friend("rabbit", -460, Pose.Cheer, 1.4f, NearFeet).Feels(Feeling.Yummy), Pic("🎂", 300, -70, 800)),
            Close(Place.Night, Mood.Night, Friend("fox", -330, Pose.Mouth, 1.5f, NearFeet).Feels(Feeling.Sour).Trembles(.2f), Glow(430, 170), Glowing("🍋", 430, 170, 380)),
            Close(Place.Bathroom, Mood.Evening, Bath(260, -220, 980, Friend("bear", 260, Pose.Shrug, 1.15f, -340).Feels(Feeling.Surprised).Meant()), Friend("mouse", -560, Pose.Drink, 1.7f, NearFeet, "🪣").Round(1)).Bare(),
            View(Place.Hills, Mood.Evening, 1.9f, 0, -480, Pic("🔥", 0, -330, 380).Turned(180), Friend("panda", 0, Pose.Cheer, 1.25f, -260).Feels(Feeling.Spicy).Bobs(0, 60, .1f).Bobs(0, 60, 1).Meant(), Kit.Near("cloud", 720, -330, 620), Kit.Near("cloud", -760, 260, 560)),
            Close(Place.Bathroom, Friend("jun", -200, Pose.BrushTeeth, 1.55f, NearFeet).Feels(Feeling.Yucky), Pic("🧦", 480, -160, 480)).Bare(Furnishing.Bath));
        // The first five answers are food and the last five are friends. Within each half the
        // questions can change places, but not across it: while QuizNum is below five only the
        // food is shuffled, and the friends' panel isn't due yet. Each name is asked for once. The
        // food has to stay before the friends in the list of things to tap, for the same reason.
        var scene = LookFirst.ThenTap(part, Place.Kitchen, [], kitchen, [.. food, .. friends],
            Ask("It's yellow, and it makes you pull a face.", "lemon").Reply("Ooh! Even my ears are sour.", "zarir"),
            Ask("Bees make it, and Bear puts it on bread.", "honey").Reply("Thank you, bees! Ouch!", "zarir"),
            Ask("Careful! It's small and red, and it burns.", "chilli").Reply("Look, I'm a dragon!", "zarir"),
            Ask("A little is good. A lot is too salty!", "salt").Reply("Oops! That was all the salt.", "zarir"),
            Ask("<by=zarir>My mouth is on fire! What do I need?", "water").Reply("Ahh! Water!", "zarir"),
            Ask("Whose food is for a birthday?", "yummy").Reply("One piece? This piece, please!", "zarir"),
            Ask("Whose lemon was too sour?", "sour").Reply("Oh no, Fox! Even the moon is a lemon!", "zarir"),
            Ask("Who has a green face? Yucky!", "yucky").Reply("One sock, and ten minutes of brushing!", "zarir"),
            Ask("It's too spicy! Who can breathe fire?", "spicy").Reply("Panda is a rocket!", "zarir"),
            Ask("Whose tongue is covered in salt?", "salty").Reply("Mouse! Where is Bear's bath water?", "zarir"));
        // The friends hang on this panel, which the part brings at question food.Length. With five
        // ingredients that is question 5, counted from zero, the first that asks for a friend.
        var second = Later(new Node("river") { With = { new Backdrop(Place.River, Mood.Evening) { IsCalm = true }, friends } }.Fill());
        (part.quizPanelList, part.quizIdxListForPanel) = ([second], [food.Length]);
        // The kitchen's own furniture is cleared away because the shelf, table and pot that the
        // game needs are among the pieces above.
        scene.Bare(Furnishing.Stove | Furnishing.Shelf | Furnishing.Fridge | Furnishing.Counter).Add(second);
        // Panda flew, and so does the pot.
        return WithCounter(scene, part, View(Place.Hills, Mood.Night, 1.4f, 0, -150,
            new Confetti(),
            Pic("🌕", 560, 250, 330),
            AsOne([.. new[] { -110, 110 }.Select(x => Pic("🔥", x, -320, 280).Turned(180)), Kit.Near("open pot", 0, -130, 600), Friend("zarir", 0, Pose.Cheer, 1.05f, -200, wears: "cooks-hat").Meant(), Kit.Near("open pot front", 0, -130, 600)]).Moves(0, 40, .2f, 2),
            Friend("panda", -700, Pose.PointUp, 1.1f, -430), Friend("mouse", 690, Pose.Cheer, 1.5f, -430))).Ends("zarir", "Nobody likes my soup. But it can fly!");

        // x and y are given to the spot and again to both pictures, since these are placed on the
        // stage. Two pictures are made because the spot needs two separate nodes.
        static Node Food(string name, Sprite picture, float x, float y) => Spot(name, x, y, 270, 270, Pic(picture, x, y, 270), Pic(picture, x, y, 270));

        // Whatever is found fills the stage for a moment.
        static void Fills(IReadOnlyList<Node> answers, IReadOnlyList<Node> among, params IReadOnlyList<Node> pages)
        {
            // Pairs by position and stops at the shorter list, so an answer without a page gets
            // none and nothing reports it. Keep both lists equally long and in one order.
            foreach (var (answer, page) in answers.Zip(pages))
            {
                // All that must vanish behind the page: the other answers, the pieces in among,
                // and the "found" child of the answer itself. For the lemon that is 4 + 4 + 1 = 9
                // nodes, for a friend 4 + 0 + 1 = 5. The answer is left out because the page hangs
                // under its "right" child and would vanish with it.
                var others = answers.Concat(among).Where(piece => piece != answer).Append(answer["found"]);
                // The page is a child of the answer, so the group is moved back by the answer's
                // own position to cover the whole stage: for the lemon at (-260, 0) it sits at
                // (260, 0). C5_L14_V8 shuffles the answers later and sets this again to -place,
                // looking for the child by the name "then", so the name has to stay as it is.
                answer["right"].Add(Group("then", -answer.Position.X, -answer.Position.Y, World.Width, World.Height, [.. others.Select(other => new Instead { of = other }), page]));
            }
        }
    }
}
