/*
 * Asks five riddles, each on a page where one of several people or things has to be chosen, after
 * five pages that show the words in sentences. V3 puts both together. Thing and Who build the
 * choices: each makes a named Spot with a picture and with what happens when it is chosen, and the
 * name is what a question's answer refers to. V8 builds its choices with them too, and V2 borrows
 * OnHerFinger, so a change to these helpers reaches further than this quiz.
 */
namespace Kestova.Camps;

// Zarir's hat holds a whole castle. Then his magic takes him round the world, and is always better than he is.
public sealed partial class C3_L08
{
    /// <summary>
    /// Words must have at least five entries, or the slice throws. Zip joins them to the pages by
    /// position alone, so the pages have to stand in the order of the words.
    /// </summary>
    public Node V3()
    {
        // Each call makes a new figure. Those that give way to another are kept in variables,
        // because Instead needs the very node that stands on the page.
        static Node Zarir(Pose pose, Sprite? holds = null) => Friend("zarir", -740, pose, 1.05f, -400, holds).FacingRight();
        Node waves = Zarir(Pose.Cheer), flies = Zarir(Pose.Shrug), bows = Zarir(Pose.Bow), looks = Zarir(Pose.Think), tries = Zarir(Pose.Head);
        // A question's second text must be the name of a Spot on its page. The gold hat's question
        // spells out QuestionPage because a bare new(...) can't be followed by a call such as Or.
        // The small ring has a Spot of its own, 250 by 230, where Thing would give a picture of
        // 200 only 170 by 164.
        return AskOnPages(new LookThenTap(), Place.Circus, "zarir",
            new("Who can fly without a plane?", "dragon", View(Place.Mountains, 1.4f, 200, 60,
                flies,
                Rabbit(-280),
                Who("dragon", 250, 1.35f, new Instead { of = flies },
                    AsOne(Friend(TheDragon, 0, Pose.Fly, .95f, 0), Friend("zarir", 0, Pose.Cheer, .5f, -160).Feels(Feeling.Scared)).At(250, -90).Moves(120, 0, .1f, 1.2f)),
                Who("princess", 740, 1))),
            new("I wave it, and I can do magic. What is it?", "wand", View(Place.Theatre, 1.5f, -200, 60,
                waves,
                Thing("wand", -200, 540, new Instead { of = waves }, Zarir(Pose.PointUp).Feels(Feeling.Proud), Friend("🐇", -750, Pose.Cheer, .5f, 150).Comes(1),
                    Pic(Wand, -200, -170, 540).Moves(-500, 240, .1f, .5f).Grows(.75f, .1f, .5f).Wobbles(14, .7f, .25f).Wobbles(14, 1.3f, .25f)),
                Thing("crown", 290, 420),
                Thing("ring", 750, 380))),
            new QuestionPage("A gold hat! What is it?", "crown", View(Place.Desert, 1.4f, 0, 60,
                bows,
                OpenHat(-250, -250, 380),
                Thing("crown", 240, 560, Friend("🐇", 240, Pose.Cheer, 1.2f, -400), Pic(Crown, 240, -160, 560).Grows(.5f, 0, .2f).Moves(230, 105, 0, .2f)),
                Thing("wand", 760, 420))).Or("ring"),
            new("She dances in the castle. Who is she?", "princess", View(Place.Castle, Mood.Evening, 1.3f, -200, 60,
                looks,
                Who("princess", -200, 1.1f, Princess(-200, Pose.Dance, 1.15f, y: -400), Pic("🎶", 60, 260, 230).Comes(.2f), Friend("🐇", 130, Pose.Jump, .8f, -380).Bobs(0, 130, .2f).Bobs(0, 130, 1)),
                Who("dragon", 430, .9f),
                Rabbit(800))),
            new("It's too small for a head. What is it?", "ring", View(Place.Street, Mood.Night, 1.5f, 260, 60,
                tries,
                Thing("crown", -90, 700),
                // Not for every head.
                Spot("ring", 390, -300, 250, 230, Pic(Ring, 390, -315, 200), new Instead { of = tries }, Zarir(Pose.Mouth), MouseWithTheRing(390, -400, .8f)),
                Thing("wand", 770, 440))))
            .LooksFirst([.. Words[..5].Zip([ACastleInAHat(), HisHatFlies(), FromAbove(), OnHerFinger(new(Place.Circus)), ThreeRabbits()], (word, page) => (new[] { ("zarir", word.Sentence) }, page))]);
    }

    /// <summary>Something of the princess's on the ground, and what happens with it.</summary>
    static Node Thing(string name, float x, float size, params IEnumerable<IPiece?> does)
    {
        // A function and not a variable, since two separate nodes are needed when does is empty:
        // one to be chosen and one to come after. The height grows with the size, so big and small
        // things stand on much the same ground: a size of 420 is centred at -400 + 180.6 = -219.4.
        Node There() => Pic(PictureOf(name), x, -400 + size * .43f, size);
        return Spot(name, x, -400 + size * .43f, size * .85f, size * .82f, There(), does.Any() ? does : [There()]);
    }

    /// <summary>Somebody to choose.</summary>
    static Node Who(string name, float x, float size, params IEnumerable<IPiece?> does)
    {
        // Only the three names above the last arm are drawn in a special way; the queen is "mum"
        // with a crown and a red dress. Another name goes to Friend as it is, so it must be one
        // that Friend can draw.
        Node There() => name switch
        {
            "princess" => Princess(x, Pose.Wave, size, y: -400),
            "queen" => Friend("mum", x, Pose.Stand, size * .85f, -400, wears: Crown).Dressed("#E5484D"),
            "dragon" => Friend(TheDragon, x, Pose.Stand, size, -400),
            _ => Friend(name, x, Pose.Stand, size, -400),
        };
        // At size 1 the area is 380 by 520 around y = -130, which reaches from -390 to 130, just
        // above the feet at -400. A does list takes the place of the plain copy, so it has to draw
        // the person again if they are to stay in sight.
        return Spot(name, x, -400 + size * 270, size * 380, size * 520, There(), does.Any() ? does : [There()]);
    }

    static Node Rabbit(float x) => Who("🐇", x, .85f);

    // The way round in which things come out of it.
    static Node OpenHat(float x, float y, float size) => Pic("🎩", x, y, size).Turned(180).Floating();

    /// <summary>
    /// The castle starts at the hat's own place and rises by 520, from -330 to 190. The hat is
    /// listed after it and hides it at first.
    /// </summary>
    static Node ACastleInAHat() => View(Place.Circus, 1.2f, 0, 60,
        Group("castle", 150, -330, 0, 0,
            Princess(0, Pose.Wave, .42f, y: -90),
            Near("castle", 0, 0, 1100)).Moves(150, 190, .2f, 1),
        OpenHat(150, -330, 800),
        Friend("zarir", -640, Pose.Hold, 1.1f, -400, Wand).FacingRight().Feels(Feeling.Proud));

    static Node HisHatFlies() => View(Place.Circus, 1.5f, -200, -100,
        Friend("zarir", -640, Pose.Head, .9f, -400).Feels(Feeling.Surprised).Looks(8, 8),
        Friend(TheDragon, 900, Pose.Fly, 1.6f, -360, wears: "🎩").Floating().Moves(220, -420, .1f, 1.2f));

    /// <summary>
    /// The crown lands at .3 + .9 = 1.2, and at 1.3 the crowned princess replaces both it and the
    /// bare-headed one, as in OnHerHead.
    /// </summary>
    static Node FromAbove() => View(Place.Circus, 1.8f, 300, 0,
        Princess(-80, crowned: false, size: 1.7f, y: -720).Looks(0, 8).Leaves(1.3f),
        Princess(-80, Pose.Cheer, 1.7f, y: -720).Appears(1.3f),
        Pic(Crown, -80, 700, 350).Moves(-80, 204, .3f, .9f).Leaves(1.3f),
        Friend("🐇", 600, Pose.Stand, 1, -400).Looks(-8, 8));

    /// <summary>
    /// The ring follows the same measure as in AtHerCastle: 120 - 224 = -104 and -700 + 790 = 90 at
    /// size 1.7. V7 repeats these numbers for its own ring page.
    /// </summary>
    static Node OnHerFinger(Backdrop place) => View(place, 2, -400, 100,
        Princess(120, Pose.PointUp, 1.7f, y: -700).Feels(Feeling.Happy),
        Pic(Ring, -104, 90, 260),
        Pic("✨", -300, 210, 190).Comes(.4f),
        Pic("✨", -250, -60, 130).Comes(.8f));

    // The third spell hits himself.
    static Node ThreeRabbits() => View(Place.Circus, 1.3f, 200, 60,
        AsOne(SideBySide(3, 250).Select((x, i) => Friend("🐇", 250, Pose.Jump, .8f, -300).Appears(.3f + i * .6f).Moves(250 + x, 30 + i % 2 * 110, .3f + i * .6f, .5f).Sounds("fx:pop", .3f + i * .6f))),
        OpenHat(250, -270, 620),
        Friend("zarir", -520, Pose.Hold, 1.2f, -420, Wand).FacingRight().Leaves(2.1f),
        Friend("🐇", -520, Pose.Stand, 1.2f, -400, wears: "🎩").FacingRight().Feels(Feeling.Surprised).Appears(2.1f),
        Pic(Wand, -250, -250, 400).Appears(2.1f).Wobbles(12, 2.3f, .25f),
        Pic("💥", -640, 230, 330).Comes(1.9f).Leaves(2.4f));
}
