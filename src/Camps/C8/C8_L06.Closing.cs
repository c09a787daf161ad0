namespace Kestova.Camps;

// Fox tells his family about the twelve. Whoever is found does again what he tells.
public sealed partial class C8_L06
{
    static readonly Dictionary<string, Sprite> small = new()
    {
        ["ladybird"] = "🐞", ["scorpion"] = "🦂", ["beetle"] = Beetle, ["cricket"] = "🦗", ["ant"] = "🐜", ["spider"] = "🕷️", ["worm"] = Worm, ["bee"] = "🐝", ["butterfly"] = Butterfly, ["snail"] = "🐌",
    };

    static Node Small(string name, float x, params IEnumerable<IPiece?> found) => Choices.Standing(name, small[name], x, 410, found);

    public Node V8()
    {
        Node Fox(Pose pose, Feeling feeling = Feeling.Happy) => Friend("fox", -645, pose, 1.15f).Feels(feeling);
        const float a = -210, b = 250, c = 710;
        var quiz = AskOnPages(Place.Night, "fox",
            new("There was something red on my finger. It had black spots.", "ladybird", Page(Place.Meadow, Fox(Pose.PointUp),
                Small("bee", a), Small("ladybird", b, Pic("🐞", b, -190, 330).Moves(-540, 400, .1f, .9f).Grows(.5f, .1f, .9f)), Small("worm", c))),
            new("There was a tail above its head, like a hook.", "scorpion", Page(Place.Desert, Fox(Pose.Shrug, Feeling.Worried),
                Small("scorpion", a, Pic("🦂", a, -190, 420), Pic("frying-pan", a + 260, -200, 260).Comes(.1f), Pic("pancake", a + 250, -150, 220).Bobs(0, 380, .3f, .5f)), Small("snail", b + 60), Small("ladybird", c))),
            new("There were eight legs on my pillow!", "spider", Page(new Backdrop(Place.Bedroom, Mood.Night), Fox(Pose.Head, Feeling.Scared),
                Small("beetle", a), Small("cricket", b), Small("spider", c, Pic("pillow", c - 20, -260, 420), Friend("🕷️", c - 20, Pose.Sleep, .75f, -230), Pic("💤", c, 160, 190).Comes(.4f)))),
            new("It made honey, and then it flew away.", "bee", Page(Place.Garden, Fox(Pose.Eat),
                Small("ant", a), Small("bee", b, Pic("🍯", b, -210, 330), Pic("🐝", b, 0, 330).Moves(560, 280, .5f, 1.4f)), Small("worm", c))),
            new("It came out after the rain. It had no legs at all, and no house.", "worm", Page(new Backdrop(Place.Garden, Mood.Rain), Friend("fox", -645, Pose.Hold, 1.15f, holds: "☂️"),
                Small("worm", a, Pic(Worm, a, -170, 420).Wobbles(10, .1f).Wobbles(10, .8f), Pic("💦", a, 120, 230).Comes(.2f)), Small("snail", b), Small("spider", c))),
            new("First it crawled, and then it slept. Now it has wings!", "butterfly", Page(Place.Hills, Fox(Pose.Explain),
                Small("ant", a), Small("snail", b), Small("butterfly", c, Friend("blue butterfly", c, Pose.Fly, .9f, -200).Moves(400, -20, .1f, 1.4f), Pic("🌷", 420, -230, 330)))),
            new("There were nine in a row, all with crumbs. Who walks like that?", "ant", Page(Place.Kitchen, Fox(Pose.Count),
                Small("butterfly", a), Small("ant", b, SideBySide(9, 140).Select((x, i) => AsOne(Pic("🐜", b + x, -310, 130), Pic("🍞", b + x, -245, 70)).Bobs(0, 22, i * .12f, .2f).Bobs(0, 22, .8f + i * .12f, .2f))), Small("beetle", c))),
            new("It was black and hard, and now it lives in a shoe.", "beetle", Page(Place.Street, Friend("fox", -645, Pose.Shrug, 1.15f),
                Small("beetle", a, Pic(Beetle, a, 0, 300).Hops(), Pic(Shoe, a, -190, 430)), Small("bee", b), Small("cricket", c))),
            new("He played the violin, and his ears are on his legs.", "cricket", Page(Place.Theatre, Fox(Pose.Listen),
                Small("worm", a), Small("cricket", b, Pic(Violinist, b, -130, 520).Rocks(8), Pic("🎶", b, 330, 240).Comes(.2f)), Small("ladybird", c))),
            new("It came to the party two days late.", "snail", Page(new Backdrop(Place.Party, Mood.Night), Fox(Pose.SitOnTheGround, Feeling.Asleep),
                Small("bee", a + 60), Small("ant", b + 40), Small("snail", c, Friend("snail", c - 60, Pose.Hold, 1.15f, holds: "🎁")))));
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!, Page(new Backdrop(Place.CampSite, Mood.Night),
        [
            Friend("fox", 0, Pose.SitOnTheGround, 1.2f),
            .. Around(twelve),
        ])).Ends("fox", "Good night, all twelve of you!");
    }

    // On the grass to both sides of somebody who sits in the middle; the far ones are smaller.
    static IEnumerable<Node> Around(IReadOnlyList<Sprite> friends) => friends.Select((one, i) =>
    {
        var (side, place, isNear) = (i % 2 == 0 ? -1 : 1, i / 2 % 3, i >= 6);
        return Pic(one, side * (isNear ? 375 + place * 218 : 430 + place * 200), isNear ? -270 : -60, isNear ? 250 : 210).Shining();
    });
}
