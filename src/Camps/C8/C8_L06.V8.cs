/*
 * Builds a quiz of ten pages in which Fox describes a small creature and three candidates stand
 * beside him. V8 makes each page from a riddle, the name of the right creature, a scene whose
 * candidates come from Small, one more picture passed to Or, and a picture passed to Then. The
 * names hold it together: Small looks its picture up by the same text that the page gives as its
 * answer. The finished quiz goes to WithCounter with a closing scene, whose ring of animals comes
 * from AroundFox, which the last picture of V1 uses as well.
 */
namespace Kestova.Camps;

// Fox tells his family about his guests. Whoever is found does again what he tells.
public sealed partial class C8_L06
{
    /// <summary>
    /// The ten keys are also the ten right answers in V8, each used once, so a renamed key must
    /// change in the riddles too. Beetle is a property that dyes anew on each read; the table keeps
    /// the sprite it got when the class was initialized.
    /// </summary>
    static readonly Dictionary<string, Sprite> small = new()
    {
        ["ladybird"] = Ladybird,
        ["scorpion"] = Scorpion,
        ["beetle"] = Beetle,
        ["cricket"] = "🦗",
        ["ant"] = "🐜",
        ["spider"] = "🕷️",
        ["worm"] = Worm,
        ["bee"] = "🐝",
        ["butterfly"] = Butterfly,
        ["snail"] = "🐌",
    };

    /// <summary>
    /// The name serves twice, as the key of the picture and as the name of the choice. A name that
    /// is missing from the table throws KeyNotFoundException while the quiz is being built.
    /// </summary>
    static Node Small(string name, float x, params IEnumerable<IPiece?> found) => Choices.Standing(name, small[name], x, 410, found);

    public Node V8()
    {
        // Fox keeps to x -645, left of the first candidate at -210. Pages where he holds something
        // call FoxInOneShoe directly, because Teller passes no prop.
        Node Teller(Pose pose, Feeling feeling = Feeling.Happy) => FoxInOneShoe(-645, pose, 1.15f).Feels(feeling);
        // Three columns, 460 apart. Some pages shift a candidate a little, such as b + 60 = 310
        // for the snail in the desert.
        const float a = -210, b = 250, c = 710;
        // On each page the answer must be spelled like one of its three Small names, and the
        // picture in Or is a creature that does not stand there: page one shows bee, ladybird and
        // worm, and Or adds the snail. The right column changes from page to page, starting b, a,
        // c. Pieces that move together share one AsOne, so the cords stay tied to pot and bee in
        // flight. The nine ants match the riddle's "nine in a row", and each starts .12 after its
        // neighbour.
        var quiz = AskOnPages(Place.Night, "fox",
            new QuestionPage("There was something red on my finger. It had black spots.", "ladybird", Page(Place.Meadow, Teller(Pose.PointUp),
                Small("bee", a), Small("ladybird", b), Small("worm", c))).Or("🐌")
                .Then(View(Place.Meadow, 1.5f, 0, 60, FoxInOneShoe(-100, Pose.PointUp, 1.6f, -560).Feels(Feeling.Surprised).Meant(), Pic(Ladybird, 190, 400, 220))),
            new QuestionPage("There was a tail above its head, like a hook.", "scorpion", Page(Place.Desert, Teller(Pose.Shrug, Feeling.Worried),
                Small("scorpion", a), Small("snail", b + 60), Small("ladybird", c))).Or("🕷️")
                .Then(View(Place.Desert, Mood.Evening, 1.1f, 0, 20, FoxInOneShoe(-560, Pose.Eat, 1.25f, holds: "pancake").Feels(Feeling.Yummy), Cook(500, -80, 680))),
            new QuestionPage("There were eight legs on my pillow!", "spider", Page(Place.Bedroom, Mood.Night, FoxInOneShoe(-645, Pose.Hold, 1.15f, holds: "pillow").Feels(Feeling.Scared),
                Small("beetle", a), Small("cricket", b), Small("spider", c))).Or(Ladybird)
                .Then(View(Place.Bedroom, Mood.Night, 1.1f, 0, 20, FoxInOneShoe(-600, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Tired), Pic("🛏️", 270, -80, 1000), Friend("🕷️", 75, Pose.Sleep, .85f, -150), Pic("💤", 330, 320, 220).Comes(.4f))),
            new QuestionPage("It made honey, and then it flew away.", "bee", Page(Place.Garden, Teller(Pose.Eat),
                Small("ant", a), Small("bee", b), Small("worm", c))).Or(Butterfly)
                // And the pot flies with it.
                .Then(View(Place.Garden, 1.1f, 0, 20, FoxInOneShoe(-480, Pose.Shrug, 1.3f).Feels(Feeling.Surprised),
                    AsOne(Cord("#A86A3A", 14, new(-100, 60), new(-120, -150)), Cord("#A86A3A", 14, new(90, 60), new(130, -150)), Pic("🍯", 10, -250, 340), Pic("🐝", 0, 170, 480)).At(200, -130).Moves(380, 90, .2f, 1.5f))),
            new QuestionPage("It came out after the rain. It had no legs at all, and no house.", "worm", Page(Place.Garden, Mood.Rain, FoxInOneShoe(-645, Pose.Hold, 1.15f, holds: "☂️"),
                Small("worm", a), Small("snail", b), Small("spider", c))).Or(Beetle)
                .Then(View(Place.Garden, Mood.Rain, 1.1f, 0, 20, FoxInOneShoe(-560, Pose.Laugh, 1.25f), Pic(Worm, 260, -90, 640).Wobbles(6, .2f), Pic("☂️", 130, 260, 420).Wobbles(6, .2f), Pic("👢", 460, -310, 200))),
            new QuestionPage("First it crawled, and then it slept. Now it has wings!", "butterfly", Page(Place.Hills, Teller(Pose.Explain),
                Small("ant", a), Small("snail", b), Small("butterfly", c))).Or(Worm)
                .Then(View(Place.Hills, 1.1f, 0, 20, Pic(Butterfly, 360, 130, 640).Bobs(0, 50, .2f), FoxInOneShoe(-400, Pose.Fly, 1.2f, -345).Feels(Feeling.Happy).Moves(-400, -220, .1f, 1.2f))),
            new QuestionPage("There were nine in a row, all with crumbs. Who walks like that?", "ant", Page(Place.Kitchen, Teller(Pose.Count),
                Small("butterfly", a), Small("ant", b), Small("beetle", c))).Or("🐌")
                .Then(View(Place.Kitchen, 1.1f, 0, 20, [FoxInOneShoe(0, Pose.Shrug, 1.1f, -225).Feels(Feeling.Surprised),
                    .. SideBySide(9, 203).Select((x, i) => AsOne(Pic("🐜", x, -285, 180), Oval(x + 14, -203, 46, 34, "#F6CF8B", "#C98A3F")).Bobs(0, 8, i * .12f, .2f))])),
            new QuestionPage("It was green and hard, and now it lives in a shoe.", "beetle", Page(Place.Street, FoxInOneShoe(-645, Pose.Shrug, 1.15f),
                Small("beetle", a), Small("bee", b), Small("ant", c))).Or(Ladybird)
                // A home on wheels.
                .Then(View(Place.Street, 1.1f, 0, 20, FoxInOneShoe(-700, Pose.Run, 1.1f).FacingRight().Feels(Feeling.Surprised),
                    AsOne(InTheShoe(0, -70, 840, Pic(Beetle, -200, 140, 380)), Pic("🛞", -240, -270, 210), Pic("🛞", 250, -270, 210)).Moves(200, 0, .1f, 1.3f))),
            new QuestionPage("He played the violin, and his ears are on his legs.", "cricket", Page(Place.Theatre, Teller(Pose.Listen),
                Small("worm", a), Small("cricket", b), Small("ladybird", c))).Or(Butterfly)
                .Then(View(Place.Theatre, 1.1f, 0, 20, FoxInOneShoe(-620, Pose.Clap, 1.2f), Pic("🦗", 230, 0, 820), Pic("🎧", 480, 190, 360).Comes(.3f))),
            new QuestionPage("It came to the party two days late.", "snail", Page(Place.Party, Mood.Night, Teller(Pose.SitOnTheGround, Feeling.Asleep),
                Small("bee", a + 60), Small("ant", b + 40), Small("snail", c))).Or("🕷️")
                .Then(View(Place.Party, Mood.Night, 1.1f, 0, 20, FoxInOneShoe(-520, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Surprised), Friend("snail", 300, Pose.Hold, 1.8f, holds: "🎁"))));
        // The counter needs the quiz part itself, so the node from AskOnPages must carry a
        // CardQuizPart; the "!" only silences the compiler. Fox and the animals share one list,
        // with Fox placed before them.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, Page(Place.CampSite, Mood.Night,
        [
            FoxInOneShoe(0, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Happy),
            .. AroundFox(),
        ])).Ends("fox", "Good night, all five of you!");
    }

    // Two sit on each side of Fox, and one between his ears.
    static IEnumerable<Node> AroundFox() => Five.Zip(new Vector2[] { new(0, 390), new(-760, -190), new(-430, -200), new(430, -200), new(770, -190) },
        (one, at) => Pic(one, at.X, at.Y, at.X == 0 ? 230 : 340).Shining());
}
