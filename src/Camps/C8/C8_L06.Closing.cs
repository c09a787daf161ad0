/*
 * Builds the last activity, a quiz of ten questions in which the fox describes an animal and the
 * player picks it out of three. V8 lists the questions for AskOnPages, and Small makes the choices
 * from one table of pictures. The quiz part is then taken from the finished node and given to
 * WithCounter, together with a campsite page where Around seats the friends beside the fox. Answer
 * names, choice names and table keys are tied only by equal text, so a renamed animal has to
 * change in all three.
 */
namespace Kestova.Camps;

// Fox tells his family about the twelve. Whoever is found does again what he tells.
public sealed partial class C8_L06
{
    /// <summary>
    /// Each key is the right answer of exactly one question in V8. A name used there without an
    /// entry here throws KeyNotFoundException while the pages are being built.
    /// </summary>
    static readonly Dictionary<string, Sprite> small = new()
    {
        ["ladybird"] = "🐞", ["scorpion"] = "🦂", ["beetle"] = Beetle, ["cricket"] = "🦗", ["ant"] = "🐜", ["spider"] = "🕷️", ["worm"] = Worm, ["bee"] = "🐝", ["butterfly"] = Butterfly, ["snail"] = "🐌",
    };

    /// <summary>
    /// V8 passes pieces in found only to the right one of the three, and only where the question
    /// has no Then scene, so each answer is followed by one or the other.
    /// </summary>
    static Node Small(string name, float x, params IEnumerable<IPiece?> found) => Choices.Standing(name, small[name], x, 410, found);

    public Node V8()
    {
        Node Fox(Pose pose, Feeling feeling = Feeling.Happy) => Friend("fox", -645, pose, 1.15f).Feels(feeling);
        // Three places 460 apart, to the right of the fox at -645. The honey pot uses b just as
        // its bee does, so both move together if the place changes.
        const float a = -210, b = 250, c = 710;
        // Entries with a scene after them name QuestionPage in full, because Then cannot be called
        // on a bare new(...). In the ants' scene i * .12f makes a wave along the row: the first
        // ant has .1 steps of nothing to wait, with its bobs at 0 and .8, and the ninth, i = 8,
        // has them at .96 and 1.76.
        var quiz = AskOnPages(Place.Night, "fox",
            new("There was something red on my finger. It had black spots.", "ladybird", Page(Place.Meadow, Fox(Pose.PointUp),
                Small("bee", a), Small("ladybird", b, Pic("🐞", b, -190, 330).Moves(-540, 400, .1f, .9f).Grows(.5f, .1f, .9f)), Small("worm", c))),
            new QuestionPage("There was a tail above its head, like a hook.", "scorpion", Page(Place.Desert, Fox(Pose.Shrug, Feeling.Worried),
                Small("scorpion", a), Small("snail", b + 60), Small("ladybird", c)))
                .Then(View(new(Place.Desert, Mood.Evening), 1.1f, 0, 20, Friend("fox", -560, Pose.Eat, 1.25f, holds: "pancake").Feels(Feeling.Yummy), Pic("frying-pan", 20, -200, 430), Pic("pancake", -20, -140, 300).Floating().Bobs(0, 330, .2f, .5f), Pic("🦂", 540, -60, 680))),
            new QuestionPage("There were eight legs on my pillow!", "spider", Page(new Backdrop(Place.Bedroom, Mood.Night), Fox(Pose.Head, Feeling.Scared),
                Small("beetle", a), Small("cricket", b), Small("spider", c)))
                .Then(View(new(Place.Bedroom, Mood.Night), 1.1f, 0, 20, Friend("fox", -600, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Tired), Pic("🛏️", 270, -80, 1000), Friend("🕷️", 80, Pose.Sleep, .85f, -90), Pic("💤", 330, 320, 220).Comes(.4f))),
            new("It made honey, and then it flew away.", "bee", Page(Place.Garden, Fox(Pose.Eat),
                Small("ant", a), Small("bee", b, Pic("🍯", b, -210, 330), Pic("🐝", b, 0, 330).Moves(560, 280, .5f, 1.4f)), Small("worm", c))),
            new("It came out after the rain. It had no legs at all, and no house.", "worm", Page(new Backdrop(Place.Garden, Mood.Rain), Friend("fox", -645, Pose.Hold, 1.15f, holds: "☂️"),
                Small("worm", a, Pic(Worm, a, -170, 420).Wobbles(10, .1f).Wobbles(10, .8f), Pic("💦", a, 120, 230).Comes(.2f)), Small("snail", b), Small("spider", c))),
            new("First it crawled, and then it slept. Now it has wings!", "butterfly", Page(Place.Hills, Fox(Pose.Explain),
                Small("ant", a), Small("snail", b), Small("butterfly", c, Friend("blue butterfly", c, Pose.Fly, .9f, -200).Moves(400, -20, .1f, 1.4f), Pic("🌷", 420, -230, 330)))),
            new QuestionPage("There were nine in a row, all with crumbs. Who walks like that?", "ant", Page(Place.Kitchen, Fox(Pose.Count),
                Small("butterfly", a), Small("ant", b), Small("beetle", c)))
                .Then(View(new(Place.Kitchen), 1.1f, 0, 20, [Friend("fox", 0, Pose.Shrug, 1.1f, -170).Feels(Feeling.Surprised),
                    .. SideBySide(9, 203).Select((x, i) => AsOne(Pic("🐜", x, -270, 215), Pic("🍞", x, -150, 120)).Bobs(0, 30, i * .12f, .2f).Bobs(0, 30, .8f + i * .12f, .2f))])),
            new("It was black and hard, and now it lives in a shoe.", "beetle", Page(Place.Street, Friend("fox", -645, Pose.Shrug, 1.15f),
                Small("beetle", a, Pic(Beetle, a, 0, 300).Hops(), Pic(Shoe, a, -190, 430)), Small("bee", b), Small("cricket", c))),
            new("He played the violin, and his ears are on his legs.", "cricket", Page(Place.Theatre, Fox(Pose.Listen),
                Small("worm", a), Small("cricket", b, Pic(Violinist, b, -130, 520).Rocks(8), Pic("🎶", b, 330, 240).Comes(.2f)), Small("ladybird", c))),
            new QuestionPage("It came to the party two days late.", "snail", Page(new Backdrop(Place.Party, Mood.Night), Fox(Pose.SitOnTheGround, Feeling.Asleep),
                Small("bee", a + 60), Small("ant", b + 40), Small("snail", c)))
                .Then(View(new(Place.Party, Mood.Night), 1.1f, 0, 20, Friend("fox", -520, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Surprised), Friend("snail", 300, Pose.Hold, 1.8f, holds: "🎁"))));
        // Get looks for the part on the node that AskOnPages returned, and the ! relies on its
        // being there.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, Page(new Backdrop(Place.CampSite, Mood.Night),
        [
            Friend("fox", 0, Pose.SitOnTheGround, 1.2f),
            .. Around(twelve),
        ])).Ends("fox", "Good night, all twelve of you!");
    }

    // On the grass to both sides of somebody who sits in the middle; the far ones are smaller.
    static IEnumerable<Node> Around(IReadOnlyList<Sprite> friends) => friends.Select((one, i) =>
    {
        // Even numbers sit on the left, and each side fills three places in the far row before the
        // near one begins. So i = 5 is far at x = 430 + 2 * 200 = 830, and i = 7 is near at x =
        // 375. There is room for twelve: i = 12 would land exactly on i = 6.
        var (side, place, isNear) = (i % 2 == 0 ? -1 : 1, i / 2 % 3, i >= 6);
        return Pic(one, side * (isNear ? 375 + place * 218 : 430 + place * 200), isNear ? -270 : -60, isNear ? 250 : 210).Shining();
    });
}
