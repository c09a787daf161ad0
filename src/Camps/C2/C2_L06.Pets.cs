/*
 * Builds two activities about Jun's pets. In the first, one Jun is carried from page to page while
 * he says two sentences about each pet; in the second, the pets sit in a garden and answer when
 * they are asked who they are. The first ties lines, page and Jun's place together by index, the
 * second ties pet, question, place and movement together by name. Several static helpers each draw
 * the full view of one pet.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Jun shows his pets, and each is where it likes to be.
public sealed partial class C2_L06
{
    /// <summary>
    /// Each row holds what is said, where Jun kneels and what is seen. He changes sides so that he
    /// stays clear of the pet: x -560 beside the rabbit at 260, and 640 beside the snake at -230.
    /// </summary>
    public Node V2()
    {
        (string[] Lines, float Jun, Node Page)[] visits =
        [
            (["I have a rabbit.", "It has long ears."], -560, InTheHighGrass()),
            (["This is my snake.", "It's long and green."], 640, AllAcrossTheGarden()),
            (["I have a snail.", "It has a little house."], -640, ItsLittleHouse()),
            (["And this is my turtle.", "It's old, and it's slow."], 600, StillOnItsWay()),
        ];
        // His own x is 0 because his place comes from the group "character", which starts at the
        // first visit's x.
        var jun = Friend("jun", 0, Pose.Kneel, 1.2f, -470);
        jun.Get<Actor>()!.IsCarried = true;
        // Empty groups that serve as marks for where Jun goes, one per visit.
        Node[] spots = [.. visits.Select(v => Group("spot", v.Jun, 0, 0, 0))];
        // Each unit gets the same jun and a spot of its own, so it is one figure that moves on.
        // The spoken clips are made from the very lines that are shown, which keeps text and voice
        // alike.
        var part = new ContentModel_12_06
        {
            contentUnits = [.. visits.Select((visit, i) => new ContentUnit
            {
                sentenceList = visit.Lines,
                clipList = Spoken(visit.Lines, "jun"),
                showTrans = [Later(visit.Page)],
                character = [jun],
                characterPosition = [spots[i]],
            })],
        };
        // The pages laid here are the same nodes that the units show, and they come before the
        // character so that Jun stays in front.
        return On(Place.Park, Scene(part, [.. visits.Select(v => v.Page), .. spots, Group("character", visits[0].Jun, 0, 0, 0, jun)]));
    }

    // First one sees only its ears.
    static Node InTheHighGrass() => View(new(Place.Park), 1.3f, 100, 40,
    [
        Friend("rabbit", 260, Pose.Stand, 1.5f, -900).Moves(260, -620, 1.6f, .5f).Feels(Feeling.Happy),
        .. new[] { -260, -330, -400, -480 }.Select((y, i) => Pic("tufts", 300 - i * 60, y, 1500).Floating()),
        Near("wildflowers", 860, -420, 560),
    ]);

    // So long that somebody can ride on it.
    static Node AllAcrossTheGarden() => View(new(Place.Garden), 1.3f, -100, 40,
        Near("roses", -760, -220, 560),
        Friend("🐍", -230, Pose.Wave, 2.5f, -430).Feels(Feeling.Happy),
        Friend("🐁", 250, Pose.Cheer, 1, -300).Bobs(0, 40, .5f).Bobs(0, 40, 1.5f));

    // Its neighbours have one, too.
    static Node ItsLittleHouse() => View(new(Place.Garden, Mood.Evening), 1.5f, 420, 100,
        Friend("snail", 260, Pose.Cheer, 3.4f, -430).Feels(Feeling.Proud),
        Friend("🐁", 800, Pose.Stand, 1, -330).Feels(Feeling.Surprised),
        Near("flowers", -60, -430, 520));

    /// <summary>
    /// The turtle gets just 80 further, from -420 to -340, in a time of 5, which makes its slowness
    /// visible.
    /// </summary>
    static Node StillOnItsWay() => View(new(Place.Beach, Mood.Evening), 1.2f, 0, 60,
        Friend("🐢", -420, Pose.Stand, 2.1f, -430).FacingRight().Moves(-340, -430, 0, 5),
        Friend("snail", 190, Pose.Laugh, 1, -400));

    // They answer themselves.
    public Node V3()
    {
        // The four names are the keys for everything after them: the answers, Placed, ShowsOff and
        // the loop below. A pet that is renamed here must be renamed there too. Five questions are
        // asked of four pets, so the rabbit has two. The second sentence of each pet is for when
        // it was not the one meant.
        var garden = AskThem(Place.Garden,
            [
                ("rabbit", Doing("rabbit", Pose.Stand), "Yes! I'm a rabbit! Hop, hop!", "No, I'm a rabbit."),
                ("snake", PictureOf("snake"), "Sss! Yes, I'm a snake!", "Sss! No, I'm a snake."),
                ("turtle", PictureOf("turtle"), "Yes … I'm … a turtle.", "No … I'm … a turtle."),
                ("snail", PictureOf("snail"), "Yes, I'm a snail! That's my house.", "No, I'm a snail."),
            ],
            ("Who has long ears?", "rabbit"), ("Who has no legs and says sss?", "snake"), ("s, s … It has a little round house. Who is it?", "snail"), ("t, t … Who is it?", "turtle"), ("r, r … Who is it?", "rabbit")).Placed(
                ("rabbit", -640, -130, 560),
                ("snake", -60, 85, 380),
                ("turtle", 330, -180, 420),
                ("snail", 740, 60, 360))
            .ShowsOff("rabbit", 0, new(0, 130), new(0, 0), new(0, 130))
            .ShowsOff("snake", 14, new(-60, 40), new(60, 40))
            .ShowsOff("turtle", 0, new Vector2(-12, 0))
            .ShowsOff("snail", -9, new Vector2(-30, 0));
        // Up in a tree, in the pond, on a mushroom.
        garden.Lying(AsOne(
            Landscape(new(Place.Garden), 1.25f, 140, 40),
            Near("oak", -380, 330, 1500),
            Stroke("M -330 60 Q -100 20 230 70", 64, "#9A6A4C", "#6E4434"),
            Near("pond", 330, -310, 900),
            Pic("🍄", 740, -220, 480)));
        // Added after the pets and not laid beneath them like the oak and the pond, so the bush
        // stands in front, near the rabbit at x -640.
        garden.Add(Near("bush", -760, -430, 480));
        // Whoever answers is seen from near.
        foreach (var pet in new[] { "rabbit", "snake", "turtle", "snail" }) garden[pet].Nearer(1.6f);
        return garden;
    }
}
