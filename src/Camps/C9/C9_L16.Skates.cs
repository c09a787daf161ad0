/*
 * Builds three lessons about buying and selling: a talk in pictures (V7), pages with things to
 * find (V5) and sentences with two gaps to type (V9). Each method makes its part and hands it to
 * the scene along with nodes laid out by fixed coordinates, while the small helpers at the top
 * give Fox, his skates and the places one look throughout. V9 also gives its part to
 * HappensWhenTyped, which reads the question number and both input fields in every frame and
 * switches boards, signs and pictures by them. The story's prices run through the lessons: Zarir
 * pays two dollars and Fox pays three in V7 as well as in V9, so they must be changed together.
 */
using System.Text.RegularExpressions;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox buys his own things, and he has never been so happy with them.
public sealed partial class C9_L16
{
    /// <summary>
    /// Here the snow lies in daylight, for only Mood.Snow is set. Dark shows the same park with the
    /// night added, so the two must keep the same Place, or Fox would skate somewhere else after
    /// sunset.
    /// </summary>
    static Node Ice(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Park, Mood.Snow), zoom, x, y, with);

    // They get warm there, and he goes out again.
    static Node Inside(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.LivingRoom, hour), zoom, x, y, with);

    /// <summary>
    /// The moods are flags joined with |, so the night doesn't take the snow away. V7 begins and
    /// ends with this picture, and V9 shows it when its last sentence is written.
    /// </summary>
    static Node Dark(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Park, Mood.Night | Mood.Snow), zoom, x, y, with);

    // From close by one sees the star, and the name in it.
    static Node Skate(float x, float y, float size, bool hasName = false) => Group("skate", x, y, size, size,
        // The name stands on the tongue, which looks out of the boot.
        hasName ? AsOne(Panel("tongue", -size * .13f, size * .4f, size * .36f, size * .42f, "#FFF3C9", Text("FOX", size * .15f, 0, size * .09f, size * .35f, color: Color.Ink, weight: 800)).Turned(-4)) : null,
        Pic(size < 600 && !hasName ? BlueSkates : BlueSkate, 0, 0, size));

    /// <summary>
    /// Blue shoes come with the skating pose alone. For any other pose the colour is null, and
    /// default(Color?) is what makes the whole condition nullable. The pose stands before size and
    /// y, so callers who want him skating name those two, as in Fox(0, size: 1.5f, y: -430).
    /// </summary>
    static Node Fox(float x, Pose pose = Pose.Skate, float size = 1.1f, float y = Ground) => Friend("fox", x, pose, size, y).Dressed(shoes: pose == Pose.Skate ? Color.Blue : default(Color?));

    // An old photo of them.
    static Node LastWinter(float x, float y, float width, Node there) => Framed(View(new(Place.Street, Mood.Evening | Mood.Snow), 1.3f, 0, 60, there), x, y, width, width * .6f).Turned(3);

    /// <summary>
    /// Each row holds who speaks and how, the line, and its picture; the first picture has no line.
    /// The sizes given to Skate choose what is seen: 480 and 400 show the pair, 1000 and 900 a
    /// single boot, and 560 gets the single boot only because hasName is set. Jun's row leaves
    /// hasName out although the boot is large, so that the name first shows when Dad finds it. The
    /// tags must agree with the lines: $3 for what Fox pays and $2 for what he got.
    /// </summary>
    public Node V7() => By(new C9_L16_V7(), () => TalkInPictures(
        Dark(1.2f, 0, 20, Fox(-330).Walks(330, .2f), Friend("pip", 760, Pose.Laugh, .8f)),
        ("fox happy", "Look at my new skates!", Ice(1.8f, 0, 60, Friend("fox", -60, Pose.SitOnTheGround, 1.75f, -430), Skate(-60, -240, 480).Wobbles(6, .3f).Wobbles(6, 1.1f))),
        ("fox proud", "They're much better than my old ones.", Ice(1.8f, 200, 80, Friend("fox", 0, Pose.Hold, 1.45f, -440, holds: BlueSkates))),
        ("pip happy", "They're beautiful!", Ice(1.5f, -100, 40, Friend("pip", 400, Pose.Clap, 1.4f, -410), Friend("fox", -330, Pose.Hold, 1.45f, -410, holds: BlueSkates))),
        ("pip", "And where are the old ones?", Ice(1.2f, 100, 20, Friend("pip", 330, Pose.Think, 1.2f), Fox(-430, Pose.Shrug, 1.15f))),
        ("mei", "The old ones were blue, too.", Ice(1.6f, 0, 60, Friend("mei", 560, Pose.Point, 1.3f, -420), LastWinter(-260, 60, 1060, Fox(0, size: 1.5f, y: -430)))),
        ("mei", "And they had a yellow star.", Ice(1.7f, 100, 60, Friend("mei", 640, Pose.Clap, 1.3f, -420), LastWinter(-220, 70, 1120, Skate(0, -20, 1000)))),
        ("jun", "Here's a yellow star!", Inside(Mood.Evening, 2, 0, 100, Skate(-130, 0, 900), Friend("jun", 690, Pose.Point, 1, -400))),
        ("dad", "And there's a name inside.", Inside(Mood.Evening, 1.6f, 200, 60, Friend("dad", 430, Pose.Bow, 1.15f, -420), Skate(-330, -60, 560, hasName: true))),
        ("dad", "F … O … X.", Inside(Mood.Evening, 2, 0, 100, Skate(0, -80, 860, hasName: true))),
        ("fox surprised", "Fox?", Inside(Mood.Evening, 1.9f, 100, 60, Fox(0, Pose.Mouth, 1.7f, -620))),
        ("fox happy", "Somebody has my name!", Inside(Mood.Evening, 1.3f, -100, 20, Fox(-230, Pose.Cheer, 1.3f, -400), Friend("pip", 430, Pose.Laugh, 1), Friend("mei", 740, Pose.Laugh, .9f))),
        ("dad", "How much did you pay?", Inside(Mood.Night, 1.4f, 100, 40, Friend("dad", 330, Pose.Ask, 1.1f), Fox(-430, Pose.Count, 1.1f))),
        ("mei", "Three dollars.", View(new(Place.Market, Mood.Night), 1.5f, 0, 50, Friend("zarir", -460, Pose.Hold, 1.4f, -430, holds: BlueSkates), PriceTag("$3", 20, 60, 300), Friend("fox", 540, Pose.Hold, 1.4f, -430, "🪙").Feels(Feeling.Happy))),
        ("mei", "And you sold them for two.", View(new(Place.Park), 1.5f, 0, 50, Friend("fox", -460, Pose.Hold, 1.4f, -430, BlueSkates), PriceTag("$2", 20, 60, 300), Friend("zarir", 540, Pose.Hold, 1.4f, -430, "🪙"))),
        ("mei", "You bought your own skates!", Inside(Mood.Night, 1.3f, 0, 20, Friend("mei", -430, Pose.Laugh, 1.15f), Friend("jun", -60, Pose.Laugh, 1.1f), Friend("fox", 460, Pose.SitOnTheGround, 1.5f, -430).Feels(Feeling.Happy), Skate(460, -280, 400))),
        ("pip worried", "Poor Fox! Is he sad now?", Inside(Mood.Night, 1.6f, -100, 40, Friend("pip", -130, Pose.Hug, 1.4f, -410).Feels(Feeling.Worried), Friend("mei", 430, Pose.Think, 1.3f, -410).Feels(Feeling.Worried))),
        ("pip", "He can't hear us.", Dark(1, 0, 0, Fox(-700, size: 1.2f).Walks(100, .1f), Pic("🎶", 560, 160, 260).Floating().Bobs(0, 60, .3f, .6f))),
        ("pip happy", "He's dancing! That was a bargain.", Dark(1.5f, 0, 50, Fox(-230, size: 1.4f, y: -410), Pic("⛄", 400, -110, 640).Wobbles(9, .2f).Wobbles(9, 1), Pic("🎶", 100, 330, 230).Floating()))));

    /// <summary>
    /// The second text of each page names the Spot that is right, so it must match a name in that
    /// page's picture letter for letter. In the pile of books the rows hold 6 + 5 + 4 + 3 + 2 = 20,
    /// as the question says, and (i + row) % 3 * 9 - 9 tilts them by -9, 0 or 9. A coin for the pig
    /// starts at i * .3 and leaves at .4 + i * .3, so the last one starts at .9 and leaves at 1.3.
    /// </summary>
    public Node V5()
    {
        // Left, middle and right. They lie 600 apart and a Thing is 500 wide, so 100 stays free
        // between neighbours who stand just there; the pages add small offsets where a picture
        // needs more room.
        const float a = -560, b = 40, c = 640;
        // The spot and its picture share one place and one size, so what can be picked is what is
        // seen. The pieces in found go on to Spot after the look, such as the pig that grows and
        // the coins that fly to it.
        static Node Thing(string name, Sprite look, float x, params IEnumerable<IPiece?> found) => Spot(name, x, -90, 500, 500, Pic(look, x, -90, 500), found);
        // All twenty of them, and they don't fit in.
        static Node Books(float x, params IEnumerable<IPiece?> with) => AsOne(
        [
            .. new[] { 6, 5, 4, 3, 2 }.SelectMany((many, row) => SideBySide(many, 92).Select((to, i) =>
                Pic(((i + row) % 4) switch { 0 => "📕", 1 => "📘", 2 => "📗", _ => "📙" }, x + to, row * 92 - 10, 122).Floating().Turned((i + row) % 3 * 9 - 9))),
            .. with, Pic("open-box", x, -175, 470), PriceTag("$1", x, -235, 150),
        ]);
        // The part is kept in a variable because its cards are needed again once the scene stands.
        var part = new C9_L16_V5();
        // This must come before the loop below: nothing else in this method could give the part
        // its cards, and a loop over them any earlier would find none to change.
        var scene = By(part, () => AskOnPages(Place.Market, "zarir",
            new("What gets fat when you save?", "piggy bank", View(new(Place.Room), 1.4f, 0, 60,
                Thing("clock", "🕰️", a),
                Thing("piggy bank", Piggy, b, Pic(Piggy, b, -90, 500).Grows(1.3f, .6f, 1.2f),
                    AsOne(SideBySide(4, 90).Select((x, i) => Coin(50, b + x, 600, 130).Moves(b, 60, i * .3f, .4f).Leaves(.4f + i * .3f)))),
                Thing("second-hand", SecondHand, c)), "Oink! One more coin, and he's a balloon."),
            new("My sister wore this coat, and now it's mine.", "second-hand", View(new(Place.Street), 1.4f, 100, 40,
                Spot("second-hand", a, -60, 440, 560, AsOne(Pic("🧥", a, -60, 520), Pic("patch", a + 90, -150, 150).Floating()), Friend("mei", a, Pose.Shoulders, 1.2f).PutsOn("🧥")),
                Thing("umbrella", "☂️", b + 90), Thing("hat", "🎩", c + 40)), "It's second-hand, and it still smells of her cake."),
            new("Twenty books for one dollar!", "bargain", View(new(Place.Market), 1.5f, -200, 40,
                Thing("radio", "📻", -660), Thing("necklace", "📿", -170),
                Spot("bargain", 500, 0, 620, 900, Books(500), Books(500, Pic("🐛", 500, 60, 170).Floating().Moves(500, 455, .1f, .6f)))), "What a bargain! The bookworm is free."),
            new("Pearls sit on it like birds on a wire.", "necklace", View(new(Place.Bedroom), 1.6f, 0, 60,
                Thing("bargain", Bargain, a), Thing("piggy bank", Piggy, b),
                Thing("necklace", "📿", c, Pic("📿", c, -90, 500).Wobbles(8, 1), Pic("🐦", 300, 600, 210).Floating().Moves(c - 130, 165, 0, .7f),
                    Pic("🐦", 900, 600, 210).Floating().Moves(c + 110, 180, .3f, .7f))).Bare(), "It's a necklace. Tweet, tweet!"),
            new("This kite flies, and that one has a hole. This one is …", "better", View(new(Place.Hills), 1.2f, 0, 0,
                Spot("better", a + 100, 130, 560, 560, Pic("🪁", a + 100, 150, 500).Floating(), Pic("🪁", a + 100, 150, 500).Floating().Wobbles(14, .1f).Wobbles(14, 1), Friend("mouse", a + 190, Pose.Fly, 1, -300).Meant()),
                Spot("worse", c - 160, -120, 520, 420, AsOne(Pic(TornKite, c - 160, -120, 500).Turned(100)))),
                "This one is better!")));
        // The keys are Spot names, and one line serves a name on whichever page it is wrong. Four
        // of them are right on one page and wrong on another: the necklace is the answer for the
        // pearls, but a wrong choice beside the twenty books. "better" has no line, since it
        // stands on the last page only, where it is the answer. A new wrong thing needs its own
        // entry here.
        var wrong = new Dictionary<string, string>
        {
            ["necklace"] = "That's just pretty. Try again!", ["piggy bank"] = "Oink! I'm full.", ["second-hand"] = "Somebody loved that one before.",
            ["bargain"] = "That costs nearly nothing. Think again!", ["worse"] = "No, that one has a hole.",
            ["clock"] = "That only eats time.", ["umbrella"] = "It keeps you dry, but not warm.", ["hat"] = "No, a rabbit lives in that.", ["radio"] = "That's only one radio. Count the books!",
        };
        // Text and voice are set from the same line, so they can't drift apart, and Zarir speaks
        // because he asks the questions, too. A card whose name isn't in the table keeps what it
        // had.
        foreach (var card in part.cards)
            if (wrong.TryGetValue(card._identifier, out var line)) (card._wrongdescription, card._wrongaudio) = (line, Spoken(line, "zarir"));
        return scene;
    }

    /// <summary>
    /// Everything goes by the order of the rows in asked: problem, board, signs and pictures of a
    /// question share one index. The words in Answer stand in the order of the gaps with a comma
    /// and no space between, and are written by hand, so a change in Gaps needs the same change in
    /// Answer. Each row must have exactly two gaps, because there are two fields, and its three
    /// signs hold both answers and one word that doesn't fit.
    /// </summary>
    public Node V9()
    {
        // The pieces lie in a group of their own, which is made 1.2 times as large, so their
        // coordinates are those before the growing: a friend at 320 comes to 384 within the view.
        // The second pictures call View directly and aren't enlarged like this.
        static Node Waits(Backdrop place, params Node[] with) => View(place, 1.5f, 0, 50, Group("there", 0, 20, 0, 0, with).Sized(1.2f));
        // A price that no longer holds, crossed out from the lower left to the upper right. The
        // cord is measured by the tag's height: for 230 it reaches 138 to each side and 103.5 up
        // and down, so it fits a tag of any size.
        static Node Was(string price, float x, float y, float height) => AsOne(PriceTag(price, x, y, height), Cord(Color.Red, 18, new(x - height * .6f, y - height * .45f), new(x + height * .6f, y + height * .45f)));
        // Height and size are fixed, so that two prices in one picture hang level and can be
        // compared. Pictures that need another place call PriceTag themselves.
        static Node Price(string price, float x) => PriceTag(price, x, -255, 170);
        // Words to copy hang above each picture, and when they are written, the page turns.
        (string Told, string Gaps, string Answer, string[] Signs, Node Waits, Node Then)[] asked =
        [
            ("The red hat costs two dollars, and the blue one costs five.", "The red hat is [cheaper] than the [blue] one.", "cheaper,blue", ["blue", "better", "cheaper"],
                Waits(new(Place.Market), Friend("mouse", -420, Pose.Stand, 1.15f, wears: "top-hat #E0455A"), Price("$2", -110), Friend("pip", 320, Pose.Stand, 1.05f, wears: "top-hat #3D7BFF"), Price("$5", 610)),
                View(new(Place.Theatre), 1.4f, 0, 60,
                    Friend("rabbit", -480, Pose.Cheer, .7f, -60).Meant().Comes(.3f), OnTable("top-hat #E0455A", -480, 460, "#FFC93C"), PriceTag("$2", -480, -320, 130),
                    OnTable("top-hat #3D7BFF", 500, 460, "#FFC93C"), PriceTag("$5", 500, -320, 130), Friend("mouse", 20, Pose.Clap, 1.3f, -400))),
            ("One kite flies, and one is broken.", "The [kite] that flies is [better].", "kite,better", ["better", "kite", "second"],
                Waits(new(Place.Hills), Friend("pip", -560, Pose.Cheer, 1.1f), Pic("🪁", -210, 60, 420).Floating(), Friend("rabbit", 210, Pose.Stand, .95f).Feels(Feeling.Sad), Pic(TornKite, 570, -130, 400).Turned(100)),
                View(new(Place.Hills, Mood.Evening), 1.1f, 0, 0,
                    AsOne(Pic("🪁", -330, 210, 600).Floating(), Friend("pip", -260, Pose.Fly, 1.1f, -230).Meant()).Wobbles(6, .4f), Friend("rabbit", 330, Pose.Wave, .9f, -400), Pic(TornKite, 700, -220, 360).Turned(100))),
            ("Jun's coins live in a pink pig.", "It's his [piggy] [bank].", "piggy,bank", ["bank", "neck", "piggy"],
                Waits(new(Place.Bedroom), Friend("jun", -330, Pose.Hold, 1.05f, holds: "🪙"), Pic(Piggy, 330, -105, 560)),
                View(new(Place.Street), 1.5f, 0, 50, AsOne(Pic(EmptyPig, 0, -90, 660), Friend("jun", -40, Pose.Sit, .88f, -110).Floating()).Moves(160, 0, .2f, 1.4f))),
            ("Grandma has pearls round her neck.", "She wears a [necklace] round her [neck].", "necklace,neck", ["necklace", "cheap", "neck"],
                Waits(new(Place.LivingRoom), Grandma(-260, Ground, .93f, Pose.Stand), Friend("mei", 330, Pose.Point, 1)),
                View(new(Place.Theatre), 1.5f, 0, 50, Spotlight(-330), Grandma(-330, -400, 1.28f, Pose.Dance), Friend("grandpa", 440, Pose.Dance, 1.3f, -400))),
            ("Somebody read this book before you.", "It's [second]-[hand].", "second,hand", ["hand", "second", "bank"],
                Waits(new(Place.Library), Friend("owl", -380, Pose.Read, 1.1f), Framed(View(new(Place.Garden, Mood.Evening), 1.3f, 0, 50, Friend("grandpa", 0, Pose.Read, 1.5f, -430)), 300, 10, 640, 480).Turned(3)),
                View(new(Place.Library, Mood.Evening), 1.8f, 0, 70, Friend("owl", -430, Pose.Shrug, 1.4f, -400).Feels(Feeling.Surprised), Pic("📕", 330, -130, 560), Friend("mouse", 330, Pose.Wave, .8f, 105).Meant().Comes(.4f))),
            ("A bike for three dollars!", "What a [bargain]! It's so [cheap].", "bargain,cheap", ["cheap", "yesterday", "bargain"],
                Waits(new(Place.Street), Friend("dad", -460, Pose.Cheer, .86f), Pic("🚲", 130, -110, 560), Price("$3", 590)),
                View(new(Place.Hills), 1.5f, 0, 50, Friend("dad", -200, Pose.RideABike, 1, -400), Friend("pip", 600, Pose.Clap, 1.1f, -400))),
            ("It cost nine dollars yesterday, and today it costs six.", "Today it's [cheaper] than [yesterday].", "cheaper,yesterday", ["yesterday", "cheaper", "one"],
                Waits(new(Place.Shop), Was("$9", -470, -130, 230), Pic("🧸", 0, -130, 560), PriceTag("$6", 480, -130, 230)),
                View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 50, Was("$9", -650, -300, 180), Friend("mei", 0, Pose.Dance, 1.4f, -400, holds: "🧸"), PriceTag("$6", 600, -275, 230))),
            ("This umbrella has four holes.", "Have you got a [better] [one]?", "better,one", ["one", "that", "better"],
                Waits(new(Place.Street, Mood.Rain), Pic(Leaky, 0, 0, 680).Floating(), Friend("rabbit", 0, Pose.Shrug, .72f).Feels(Feeling.Sad)),
                View(new(Place.Street, Mood.Rain), 1.5f, 0, 50, Pic("☂️", 0, 60, 1040).Floating(), Friend("pip", -290, Pose.Cheer, .8f, -400), Friend("rabbit", 0, Pose.Cheer, .85f, -400), Friend("mouse", 280, Pose.Cheer, .85f, -400))),
            ("That clock costs ten dollars, and this one costs four.", "This one is [cheaper] than [that] one.", "cheaper,that", ["that", "cheaper", "more"],
                Waits(new(Place.Room), Pic("🕰️", -640, -215, 280), PriceTag("$10", -360, -275, 130), Friend("jun", -60, Pose.Point, 1).FacingRight(), Pic("🕰️", 290, -140, 420), PriceTag("$4", 635, -275, 140)),
                View(new(Place.Room), 1.8f, 0, 70, Pic("🕰️", -720, -240, 320), PriceTag("$10", -440, -330, 130), Friend("jun", -100, Pose.Ears, 1.2f, -400), Pic("🐦", 400, 240, 260).Floating().Comes(.3f).Bobs(0, 40, .6f), Pic("🕰️", 400, -110, 580), PriceTag("$4", 790, -320, 150))),
            ("Zarir paid two dollars, and Fox paid three.", "Fox paid one [dollar] [more].", "dollar,more", ["more", "dollar", "neck"],
                Waits(new(Place.Park), Friend("zarir", -430, Pose.Stand, 1.1f), Price("$2", -110), Friend("fox", 250, Pose.Hold, 1.1f, holds: BlueSkates), Price("$3", 615)),
                Dark(1.5f, 0, 50, Friend("zarir", -560, Pose.Laugh, 1.3f, -400), PriceTag("$2", -190, -300, 180), Fox(240, size: 1.35f, y: -400), PriceTag("$3", 790, -310, 160))),
        ];
        // The problems are made from asked in its own order, because HappensWhenTyped looks them
        // up by questionNum while the pictures are counted by the same index.
        var part = new C9_L16_V9
        {
            commonAnswer = true,
            bigProblems = [.. asked.Select(a =>
            {
                // The brackets only mark the gaps and mustn't be spoken. "It's [second]-[hand]."
                // becomes "It's second-hand.", which is heard in the replay, when the answer may
                // be given away.
                var whole = a.Gaps.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal);
                // Texts and sounds go in pairs: first what is told, then the sentence. Its text is
                // empty, but its sound is there, with a pause for each gap, so the question
                // doesn't tell the missing words.
                return new BigQuestion
                {
                    // The sentence itself is read where it is written.
                    _questionText = [a.Told, ""],
                    _questionAudio = Spoken([a.Told, Dotted(a.Gaps)]),
                    _answer = a.Answer,
                    _replayText = ["", ""],
                    _replayAudio = Spoken([whole, "Look at the sentence again."]),
                };
            })],
        };
        // ToArray matters here: a bare Select would make new fields each time it is walked
        // through, and those that listen for Enter wouldn't be those on the page. The longest word
        // to write, "yesterday", has nine letters, so twelve are enough.
        var fields = new[] { 0, 1 }.Select(_ => new InputField { FontSize = 60, Limit = 12 }).ToArray();
        // Enter does the same in both fields, and it goes to OnEnter, while the button goes to
        // OnSubmit.
        foreach (var field in fields) field.Submitted.Add(part.OnEnter);
        (part.input1, part.input2) = (fields[0], fields[1]);
        // The button lies at the right end of the board, nearly level with its middle (-470 and
        // -472). It is made once for all questions, like the fields, and the sign for a wrong
        // answer hangs on it.
        part.btn = RoundButton("send", "check", 880, -470, 96, Color.Green, part.OnSubmit).With(WrongSign(100).With(new TellsALetter()));
        // One board for each question. They are kept in an array because the same nodes go into
        // the question groups and to HappensWhenTyped; made twice, the ones switched there
        // wouldn't be the ones seen.
        Node[] boards = [.. asked.Select(a => AsOne(Box(0, -472, 1900, 124, 34, "#FFF6E0", "#F6E3BC"), Gapped(a.Gaps, 66, 340, 1860).At(-40, -472)))];
        // Zip gives each word its place and stops at the shorter side, so a fourth word would be
        // left out without a sound. The places are 340 apart and a sign is 320 wide, which leaves
        // 20 between them.
        Node[] signs = [.. asked.Select(a => AsOne(a.Signs.Zip(SideBySide(3, 340), (word, x) => Hangs(word, x - 60))))];
        // The two fields and the button are shared by all questions, so they stand outside the
        // question groups and are moved to the gaps of the one that is shown. As one node they can
        // be hidden together while a line is told.
        var typed = AsOne([.. fields.Select(field => new Node("word") { With = { field, new ReadsAlong() } }), part.btn]);
        // Each question holds both of its pictures, its board and its signs. HappensWhenTyped gets
        // typed as the last of its boards, so fields and button come and go with the sentence. The
        // picture after the last question shows $4, which the closing line says in words.
        return WithCounter(On(Place.Street, Scene(part,
            Named("QuizPanel", Group("", 0, 0, World.Width, World.Height, asked.Select((a, i) => Later(Group("question", 0, 0, World.Width, World.Height,
                HappensWithWords.Until(a.Waits, a.Then), boards[i], signs[i]))))),
            new HappensWhenTyped { part = part, boards = [.. boards, typed], signs = signs },
            typed)), part, Ice(1.5f, 0, 50, Fox(120, Pose.Dance, 1.45f, -430), Friend("zarir", -440, Pose.Hold, 1.3f, -430, holds: BlueSkates), PriceTag("$4", -760, -280, 170), Friend("pip", 690, Pose.Laugh, 1.15f, -430)))
            .Ends("fox", "Four dollars? I'll take them!");

        // The sign's upper edge is at 458 + 44 = 502 and the cords go down to 490, so they overlap
        // by 12 and no gap shows between cord and wood. At 110 to each side they stay within its
        // half width of 160.
        static Node Hangs(string word, float x) => AsOne(
            Scenic.Cord("#8A5A3C", 8, new(x - 110, 545), new(x - 110, 490)), Scenic.Cord("#8A5A3C", 8, new(x + 110, 545), new(x + 110, 490)),
            Panel("sign", x, 458, 320, 88, "#E9B87C", Text(word, 56, 0, 0, 300, weight: 800)));

        // Growing would lift or sink her feet, so the group is moved by Ground * size first: she
        // stands at Ground inside it, and Ground * size added to the group's y gives just feet
        // again. The pearls are in the group, too, and so keep their place on her at any size.
        static Node Grandma(float x, float feet, float size, Pose pose) => Group("", x, feet - Ground * size, 0, 0, Friend("grandma", 0, pose, 1.02f), Pic("📿", 0, -75, 195).Meant()).Sized(size);

        // Each pair of brackets with one word in it becomes a pause: "It's [second]-[hand]." turns
        // into "It's …-….". Only letters, digits and underscores are taken, so a gap with a space
        // or a hyphen inside would stay as it is.
        static string Dotted(string gaps) => Regex.Replace(gaps, @"\[\w+\]", "…");
    }
}

/// <summary>The words are written where the sentence lacks them, and the picture goes on as soon as both are there.</summary>
public sealed class HappensWhenTyped : Component
{
    /// <summary>
    /// This must be set before the first frame, for OnFrame uses it without asking whether it is
    /// there.
    /// </summary>
    public C9_L16_V9? part;

    /// <summary>They lie where lines are read, and come when the line has been said.</summary>
    public Node[] boards = [];

    /// <summary>Words to copy, until they are written.</summary>
    public Node[] signs = [];

    /// <summary>
    /// Nothing is remembered from frame to frame: what is shown follows from the panel, the
    /// question number and the two texts as they are now. So a deleted letter or a new question
    /// needs no call to put things back.
    /// </summary>
    protected override void OnFrame()
    {
        // If there is no panel, or it isn't active, nothing is being told.
        var isTold = GameManager.instance.descPanel is { Active: true };
        // This comes first, since the gaps searched for below lie on the boards, and only nodes
        // that are shown are found.
        foreach (var board in boards) board.Active = !isTold;
        // After the last question the number lies outside the list and there is nothing to
        // compare, so signs and pictures stay as they were.
        if (part!.bigProblems.ElementAtOrDefault(part.questionNum) is not { } question) return;
        // Hidden nodes are left out, or the gaps of other questions would be taken for these. The
        // first gap gets input1 and the second input2, the order in which Answer is written. While
        // the board is hidden no gap is found, and the fields stay where they last were.
        foreach (var (gap, field) in part.Node.Tree(hidden: false).Where(n => n.Name == "gap").Zip([part.input1!, part.input2!]).ToArray())
        {
            // The field is 24 narrower than its gap, so the gap's edge stays visible beside it.
            field.Node.Size = gap.Size - new Vector2(24, 0);
            // Field and gap have different parents, so a place within the parent would mean
            // something else for each; the place in the world fits both.
            field.Node.WorldPosition = gap.WorldPosition;
        }
        // Both words must be there letter for letter and each in its own gap: "cheaper" and "blue"
        // give "cheaper,blue", but the other way round, or with a capital letter, it doesn't
        // match. This looks at the texts while they are typed and doesn't wait for the button.
        var written = question._answer == $"{part.input1!.Text},{part.input2!.Text}";
        // Once both words stand there, nothing is left to copy. If one is changed again, the signs
        // come back.
        foreach (var sign in signs) sign.Active = !isTold && !written;
        // The parent is asked, not the node itself: that one is hidden until the words are
        // written, so it could never be found and shown. Asking the parent also keeps to the
        // question on the page. The list is finished before any node is switched.
        foreach (var then in part.Node.AllBelow<Consequence>().Where(then => then.Node.Parent!.Shown).ToArray()) then.Node.Active = written;
    }
}
