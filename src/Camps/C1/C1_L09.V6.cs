/*
 * Builds the song that C1_L09_V6 sings: six pages, one for each entry of its Pictures, and a tune
 * cut to the lengths of the sung verses. V6 stacks the pages in a frame, which the part enlarges
 * before it calls Sing. The movements on the pages have fixed times in seconds, so they must suit
 * the verse lengths in Lines and Pictures.
 */
namespace Kestova.Camps;

// The song of the early morning: others wash, brush and comb, too.
public sealed partial class C1_L09
{
    public Node V6()
    {
        var part = new C1_L09_V6();
        part.itemsList = [RoundTheBush(), AtTheTents(), WithTheElephant(), WithTheCrocodile(), WithTheLion(), InWarmClothes()];
        part.itemsList.ShowOnly(0);
        // The frame starts at .8, and the part's Init scales it to 1; the hills behind it stay as
        // they are.
        part.mainObj = new Node("stage") { With = { part.itemsList } }.Fill();
        part.mainObj.Zoom = .8f;
        var scene = Scene(part, new Backdrop(Place.Hills), part.mainObj);
        // A verse has four lines of twelve beats.
        const string first = "C3+E4:2 E4 E4:2 G4 A2+A4:2 G4 C3+E4:3 ", second = "G2+D4:2 D4 D4:2 E4 G2+F4:2 E4 G2+D4:3 ", last = "F2+A4:2 G4 G2+F4:2 D4 C3+E4:3 C3+C4+E4+G4:3";
        // The first verse is picture 0's 14.208 seconds less the opening 2.917. The last picture
        // has no length, so 11.9 is set here: its first four lines take 8.5, which leaves 3.4 for
        // the final one.
        float[] verses = [11.291f, 11.667f, 11.625f, 11.125f, 11.5f, 11.9f];
        // The four opening notes last 3 * .729 + .73 = 2.917 seconds, as long as the empty first
        // line. Each verse then has 48 beats for its own seconds, so a new time in Lines needs a
        // new one here, or tune and words drift apart.
        scene.Need<Speaker>().Clip = $"tune@marimba:C3+G4:0.729 E4:0.729 C3+G4:0.729 E4:0.73 {string.Join(' ', verses.Select(v => SpokenSong.Fit(v, first + second + first + last)))}";
        return scene;
    }

    static Node RoundTheBush() => Page(Place.Hills,
    [
        Danced(Friend("pip", 40, Pose.Dance, 1.15f, -140), 40, 110),
        Pic("scenery/bush", 0, -120, 1000),
        .. InRows(9, 5, 150, 130, 0, -90).Select(at => Pic("🍇", at.X, at.Y, 110)),
        Danced(Friend("fox", -330, Pose.Dance, 1.15f, -440), -330, 300),
    ]);

    // With each line something more goes wrong: the soap slips, and the foam grows.
    static Node AtTheTents() => Page(Place.CampSite,
        Friend("fox", -330, Pose.Wash, 1.4f, -420).AtIt().Feels(Feeling.Surprised, 3.4f).Feels(Feeling.Laughs, 6),
        Friend("pip", 330, Pose.Wash, 1.4f, -420).AtIt(),
        Friend("🐾🐸", 0, Pose.Cheer, .5f, 20).Floating().Bobs(0, 70, 1).Bobs(0, 70, 4).Bobs(0, 70, 7),
        Pic("🫧", -720, 250, 260),
        Pic("🫧", 720, 200, 330),
        Pic("🧼", 0, 60, 210).Comes(2.6f).Moves(-330, 385, 2.9f, .5f),
        Pic("heap of foam", 0, -330, 640).Floating().Comes(4.5f).Grows(1.15f, 5, 2));

    /// <summary>
    /// The drops come .6 apart and each stays 1.6 seconds. The last one goes at 1.9 + 15 * .6 =
    /// 10.9, before the page's 11.625 are over.
    /// </summary>
    static Node WithTheElephant() => Page(Place.River,
    [
        Pic("elephant sprays", 430, -20, 1000),
        WashesItsFace(Friend("fox", -560, Pose.Mouth, 1.35f, -430)),
        // She flies away in a soap bubble.
        AsOne(WashesItsFace(Friend("pip", -160, Pose.Mouth, 1.1f, -430)),
            Group("bubble", -160, -130, 640, 640, new Shape { Oval = true, Color = "#D9F2FF30", Bottom = "#F3C9F040", Border = 12, BorderColor = "#FFFFFFC0", Touchable = false }).Comes(2.8f)).Moves(0, 230, 3.4f, 3).Moves(60, 130, 6.6f, 2),
        .. Enumerable.Range(0, 16).Select(i => Pic("💧", 90, 370, 100).Comes(.3f + i * .6f).Moves(-130 - i % 4 * 150, 250, .3f + i * .6f, .8f).Leaves(1.9f + i * .6f)),
    ]);

    static Node WithTheCrocodile() => Page(Place.Jungle,
        Friend("🐊", 260, Pose.Cheer, 1.7f, -330).AtIt(),
        // He has one, too, and then a beard of foam.
        Pic(Brush, 350, -65, 480).Floating().Comes(2.8f).Wobbles(12, 3.2f).Wobbles(12, 4).Wobbles(12, 4.8f),
        Pic("heap of foam", 250, -20, 460).Comes(4.5f),
        Friend("fox", -560, Pose.BrushTeeth, 1.5f, -480).AtIt(),
        Friend("pip", 760, Pose.BrushTeeth, .9f, -430).AtIt());

    static Node WithTheLion() => Page(Place.Desert, Mood.Evening,
        Friend("🐾🦁", 200, Pose.Sit, 1.5f, -420).Feels(Feeling.Content),
        Friend("fox", -520, Pose.Comb, 1.4f, -440).AtIt(),
        Pic(Comb, 260, 370, 290).Bobs(100, 0, .5f, .5f).Bobs(100, 0, 2, .5f).Bobs(100, 0, 4, .5f),
        Pic("🎀", 0, 330, 220).Comes(2.8f),
        // Somebody lived in there.
        Friend("🐥", 420, Pose.Wave, .55f, 270).Floating().Comes(4.5f));

    // One thing more with each line, and the sun burns.
    static Node InWarmClothes()
    {
        // Each entry repeats the one before and adds a piece, so a step names all the warm things
        // worn by then.
        Clothes[] more = [Clothes.Scarf, Clothes.Scarf | Clothes.Boots, Clothes.Scarf | Clothes.Boots | Clothes.Gloves, Clothes.Scarf | Clothes.Boots | Clothes.Gloves | Clothes.Coat];
        Node[] friends = [Friend("fox", -350, Pose.Stand, 1.45f, -470).Wears(Clothes.TShirt), Friend("pip", 380, Pose.Stand, 1.4f, -470).Wears(Clothes.TShirt)];
        foreach (var friend in friends)
        {
            // The steps fall at .8, 2.3, 3.8 and 5.3 seconds; the hat at 6.8 keeps the same beat.
            foreach (var (i, clothes) in more.Index()) friend.Wears(clothes, .8f + i * 1.5f);
            friend.Wears("🎩", 6.8f).Feels(Feeling.Effort, 7.5f);
        }
        return Page(Place.Beach, [Pic("☀️", 20, 300, 330).Wobbles(9, 1), .. friends]);
    }

    static Node Danced(Node friend, float x, float far)
    {
        // The friend goes from side to side of x, setting out at 1.4, 3.5, 5.6, 7.7 and 9.8
        // seconds. The fox, with x -330 and far 300, walks between -30 and -630.
        for (var step = 0; step < 5; step++) friend.Walks(x + (step % 2 == 0 ? far : -far), 1.4f + step * 2.1f);
        return friend;
    }
}
