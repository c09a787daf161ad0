/*
 * Builds a game of ten questions about the three bears, in which a bear is dragged to the thing
 * asked about. V8 holds the questions in one table and draws from it, in the same order, the
 * problems, replies, places, poses, pages and lines of text, so a question's index links them all.
 * Daddy, Mummy and Baby Bear also keep one order throughout: in the positions of a row, in the
 * cards and in the switch in Bear. The small scene builders at the end serve the table's pictures,
 * one before the answer and one after it.
 */
namespace Kestova.Camps;

// Whose is it? All three wait alike, and the bear who is brought there shows what comes of it.
public sealed partial class C8_L17
{
    /// <summary>
    /// These strings are keys as well as names. A row's Who is compared with them, and they become
    /// the cards' identifiers, the first half of a problem's answer and the names of the later
    /// pictures, so use the constants and not the text.
    /// </summary>
    const string DaddyBear = "Daddy Bear", MummyBear = "Mummy Bear", BabyBear = "Baby Bear";

    /// <summary>A question, and where everybody is: the thing that one of the three bears is brought to, how all of them wait, and where each of them does.</summary>
    sealed record Whose(string Line, string Who, string Reply, float Thing, Node Page, Node Then, Pose Waits, params float[] Bears);

    /// <summary>
    /// A new question is one more row. Its last three numbers are where Daddy, Mummy and Baby wait,
    /// and all three are needed: Zip stops at the shorter list, so a row with two would shift the
    /// places of the questions after it.
    /// </summary>
    public Node V8()
    {
        // The height at which the waiting bears have their feet. A card is placed by its middle,
        // so one that is 520 high goes to -370 + 260 = -110.
        const float feet = -370;
        Whose[] asked =
        [
            new("Whose porridge was too hot?", DaddyBear, "It was too hot, but he never waits.", -170,
                View(Place.Kitchen, 1.3f, 0, 60, OnATable(-170, Pic(Hot, 0, 190, 500))),
                View(Place.Kitchen, 1.3f, 0, 60, Daddy(-330, Pose.Mouth, 1.2f, -385).Feels(Feeling.Spicy), Pic("💨", -680, 220, 260).Mirrored().Comes(.3f), Pic("💨", 10, 220, 260).Comes(.3f), OnATable(480, Pic(Hot, 0, 190, 500))),
                Pose.Think, 740, 370, -700),
            new("Whose bowl stood in the window?", MummyBear, "It was hers, and it was too cold.", 560,
                View(Place.LivingRoom, 1.3f, -270, 160, InTheSnow(560)).Bare(Furnishing.Window | Furnishing.Shelf),
                View(Place.LivingRoom, 1.3f, -270, 160, Mummy(-400, Pose.Shoulders, 1.5f, -385).Feels(Feeling.Worried).Trembles(.3f), InTheSnow(500, Friend("🐧", -150, Pose.Clap, .6f, -170).Comes(.5f))).Bare(Furnishing.Window | Furnishing.Shelf),
                Pose.Shrug, -280, -700, 80),
            new("Somebody ate it all up! Who had no lunch?", BabyBear, "Now his bowl is a hat.", 60,
                View(Place.Garden, 1.3f, 0, 60, Oval(0, -375, 1700, 130, "#FF9F9F", "#E5705A"), Pic("plain-bowl", 60, -250, 300)),
                View(Place.Garden, 1.3f, 0, 60, Daddy(-520, Pose.Laugh, 1.15f, -385), Baby(0, Pose.Shrug, 1.3f, -385).OnFace(Pic("plain-bowl", 0, 0, 0).Turned(180), -.36f, .95f), Mummy(480, Pose.Laugh, 1.2f, -385)),
                Pose.Shrug, -650, -260, 650),
            new("Whose little chair broke?", BabyBear, "He's sitting on a pumpkin now.", -160,
                View(Place.LivingRoom, 1.3f, 0, 60, Broken(-160, -200, 440)),
                View(Place.LivingRoom, 1.3f, 0, 60, Pic("🎃", 0, -90, 720), Baby(0, Pose.Sit, 1.25f, 10).Meant()),
                Pose.Think, -670, 270, 640),
            new("Who sleeps in a bed as long as a bus?", DaddyBear, "And his feet still stick out.", -490,
                View(Place.Street, 1.2f, 0, 60, Pic("🚌", -480, 140, 820), LongBed().Sized(.41f).At(-480, -285)),
                View(Place.Street, 1.2f, 0, 60, Pic("🚌", 0, 130, 1060), LongBed(Group("who", 0, 240, 1800, 700, new Mask(), Daddy(-430, Pose.Stand, 1.3f, -620).Feels(Feeling.Asleep))).Sized(.55f).At(0, -245), Pic("💤", -90, 60, 230).Comes(.3f)),
                Pose.Stand, 770, 450, 170),
            new("Who came in first, and was too tall for the door?", DaddyBear, "He hit his head. Bump!", -150,
                View(Place.Forest, 1.3f, 0, 60, Pic("scenery/open cottage", -150, 10, 880), Pic("💥", -150, -60, 190)),
                View(Place.Forest, 1.3f, 0, 60, Pic("scenery/open cottage", 0, 175, 1500), Daddy(0, Pose.Head, 1.02f, -370), Pic("💫", 0, 310, 200).Comes(.3f)),
                Pose.Wave, -730, 430, 760),
            new("She woke up in the smallest bed. Whose was it?", BabyBear, "<by=👧🏼>Good morning! Do you like my ducks?", 600,
                View(Place.Bedroom, 1.3f, 0, 60, InBed(610, Goldilocks(0, Pose.WakeUp, .85f).Feels(Feeling.Surprised), .6f)).Bare(),
                View(Place.Bedroom, 1.3f, 0, 60, InBed(360, Goldilocks(0, Pose.WakeUp, 1.35f).Feels(Feeling.Surprised), 1), Baby(-560, Pose.Cheer, 1.25f, -385), Pic("🦆", -130, -180, 440).Comes(.3f), Pic("🦆", 360, 370, 150).Comes(.8f)).Bare(),
                Pose.Shrug, 60, -370, -760),
            new("Who cooked for everybody, with a bow on her head?", MummyBear, "She stirred it with her biggest spoon.", -160,
                View(Place.CampSite, 1.3f, 0, 60, Pic("boiling-pot", -160, -130, 520)),
                View(Place.CampSite, 1.3f, 0, 60, Pic("boiling-pot", 330, -110, 600), Pic("🥄", 130, 130, 620).Turns(-25, .3f, .8f), Mummy(-330, Pose.Cheer, 1.5f, -385)),
                Pose.Think, -690, 740, 370),
            new("Who mended the chair with his big hammer?", DaddyBear, "Now it has five legs.", 600,
                View(Place.Garden, 1.3f, 0, 60, Broken(600, -190, 460)),
                View(Place.Garden, 1.3f, 0, 60, Daddy(-330, Pose.Hold, 1.2f, -385, "🔨").Feels(Feeling.Proud), Pic(SmallChair, 360, -110, 560), Pic("stick", 380, -250, 280)),
                Pose.Wave, -720, -300, 100),
            new("This hat has a red bow, too. Whose is it?", MummyBear, "The bees love it.", -160,
                View(Place.Market, 1.3f, 0, 60, OnATable(-160, Pic("👒", 0, 140, 480))),
                View(Place.Market, 1.3f, 0, 60, Family(Friend("🐻", 0, Pose.Cheer, 1.15f, -385).Dressed("#FF8FB8", "#9B6BD6"), "mum").OnFace(Pic("👒", 0, 0, 0), -.6f, 1.15f),
                    Pic("🐝", 330, 330, 190).Moves(-330, 370, .1f, 1.5f), Pic("🐝", -420, 130, 170).Moves(360, 190, .1f, 1.5f)),
                Pose.Think, -700, 370, 740),
        ];
        var book = SentenceBook.Whole;
        // One size is worked out from all the lines together, so the letters don't change from
        // question to question. It is measured against 60 less than the width that the text gets
        // below, which leaves some room at the sides.
        var letters = OneSize(asked.Select(a => a.Line), SentenceBook.Widest - 60, SentenceBook.Letters);
        // A finger finds each of them as easily.
        (string Name, float Width, float Height)[] bears = [(DaddyBear, 270, 520), (MummyBear, 270, 520), (BabyBear, 270, 520)];
        // The places form one flat list with four entries for a question: the three bears in
        // order, then the thing at height -90. The first question gives (740, -110), (370, -110),
        // (-700, -110) and (-170, -90), and the next one starts at index 4.
        var part = new C8_L17_V8
        {
            right_clip = Spoken(asked.Select(a => a.Reply)),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who},picture"))],
            dragItems = [.. bears.Select(b => new Card { _identifier = b.Name })],
            dragItemList = [.. bears.Select(b => DragCard(b.Name, b.Width, b.Height).With(RightMark(b.Width, b.Height)))],
            places = [.. asked.SelectMany(a => a.Bears.Zip(bears, (at, b) => new Vector2(at, feet + b.Height / 2)).Append(new(a.Thing, -90)))],
        };
        // The name "picture" is the second half of what Ask is given, so both have to change
        // together. Each bear gets a layer with an entry for every question, and AsOne() fills the
        // entries where another bear is the answer. That keeps the indexes in step: for the bowl
        // in the window, Mummy Bear's layer alone holds a page.
        var picture = Group("picture", 0, 0, 520, 560,
        [
            new Shape { Color = Color.Clear },
            .. bears.Select(b => Later(b.Name, Group("then", 0, 0, World.Width, World.Height, WithEachQuestion(asked.Select(a => a.Who == b.Name ? book.Picture(a.Then, beside: false) : AsOne())).Fill()))),
        ]);
        // This very node goes into the scene below as well, so don't build a second group there.
        PlacesFor(part, picture);
        // Pieces are listed from back to front: the page, the bears, the later picture, the paper
        // and the question on it.
        return WithCounter(On(Place.LivingRoom, Scene(part,
            WithEachQuestion(asked.Select(a => book.Picture(a.Page, beside: false))).Fill(),
            AsOne(part.dragItemList.Index().Select(b =>
            {
                // As high as it is, and no card around it.
                var home = Home(b.Item).AsThing();
                // The face is turned clear and the bear goes into the back, whose opacity isn't
                // touched here.
                b.Item["face"].Opacity = 0;
                // The bear's origin is at its feet, so it is moved down by half the card's height
                // to stand on the lower edge. All ten poses are built now, one for each question.
                b.Item["back"].Add(WithEachQuestion(asked.Select(a => Bear(b.Index, a.Waits).At(0, -b.Item.Height / 2))));
                // Select is lazy, so the two changes above happen while AsOne goes through the
                // cards. Going through this sequence twice would add the bears twice.
                return home;
            })),
            picture,
            book.Paper(),
            WithEachQuestion(asked.Select(a => Text(a.Line, letters, 0, book.Line, SentenceBook.Widest, weight: 800))))), part,
            Page(Place.Bedroom, Mood.Night,
                BigBed(0, Daddy(-370).Feels(Feeling.Asleep), Mummy(-60).Feels(Feeling.Asleep), Goldilocks(170, size: .55f).Feels(Feeling.Asleep), Baby(380).Feels(Feeling.Asleep)),
                Friend("mouse", -780, Pose.Shrug, 1.1f)).Bare())
            .Ends("mouse", "And who ate up my popcorn?");
    }

    /// <summary>
    /// The numbers follow the order of the bears array in V8, and whatever isn't 0 or 1 becomes
    /// Baby. The x is 0 because the card decides where the bear is.
    /// </summary>
    static Node Bear(int which, Pose pose) => which switch { 0 => Daddy(0, pose), 1 => Mummy(0, pose), _ => Baby(0, pose) };

    /// <summary>
    /// The table is 250 high and stands at -385, so its top is at -135, where the group begins. The
    /// thing's own x and y are therefore counted from the middle of the table top: porridge at 190
    /// ends up at 55.
    /// </summary>
    static Node OnATable(float x, Node thing) => AsOne(Table(x, -385, 560, 250), Group("", x, -135, 0, 0, thing.Floating()));

    // Her bowl stands on the sill, and it snows outside.
    static Node InTheSnow(float x, Node? guest = null) => AsOne(OpenWindow(x, 180, 560, 360, new(Place.Snow, Mood.Snow), guest), Pic(Cold, x + 80, 110, 350));

    // Pages keep what is wider than 1500 as it is, so it has two halves.
    static Node LongBed(Node? who = null) => AsOne(
        Box(-870, 10, 70, 520, 24, "#C98E5C", "#A9704A"),
        Box(-430, -190, 900, 130, 20, "#C98E5C", "#A9704A"),
        Box(430, -190, 900, 130, 20, "#C98E5C", "#A9704A"),
        Box(-420, -85, 900, 110, 40, Color.White, "#E3EAF7"),
        Box(420, -85, 900, 110, 40, Color.White, "#E3EAF7"),
        Box(-440, 0, 560, 190, 80, Color.White, "#E3EAF7"),
        who,
        Duvet(60, -135, 1480, 230, "#7FB8FF"),
        who is null ? null : AsOne(new[] { 750, 880 }.Select(x => AsOne(Oval(x, 10, 130, 200, "#9B6238", "#7A4A28"), Oval(x, -10, 70, 90, "#E9B98C", "#D49A6A")).Wobbles(5, .3f))));
}
