/*
 * Builds a card game about fifteen things of the morning, and for each thing a small scene of what
 * happens with it. Duel gets the cards with a pose for each, Tell gets the spoken lines and
 * PlayedOn gets the scenes. These lists are joined by position alone: the fifth entry in each is
 * about the trousers. A row of landscapes also goes into the game's node before PlayedOn turns it
 * into the result.
 */
namespace Kestova.Camps;

// What happens with the things on the cards.
public sealed partial class C1_L09
{
    public Node V7()
    {
        var part = new C1_L09_V7();
        // Fifteen cards are followed by fifteen poses, the first for the comb and the last for the
        // shoe. A pose that works for several things names what is held, so Hold comes with the
        // T-shirt, the trousers, the sock, the hat and the shoe. A new card needs its pose, line
        // and scene at the same place in the other lists, or everything after it belongs to the
        // wrong word.
        var duel = Duel(
        [
            Taught("comb"), new("soap", "🧼", "", ""), new("toothbrush", Brush, "", ""), new("T-shirt", "👕", "", ""),
            new("trousers", "👖", "", ""), new("tooth", TheTeeth, "", ""), new("nose", "👃", "", ""), new("hair", Curls, "", ""),
            Taught("face"), new("hand", "✋🏻", "", ""), new("ear", "👂", "", ""), new("foot", "🦶🏻", "", ""), new("sock", "🧦", "", ""), new("hat", "🎩", "", ""), new("shoe", "👟", "", ""),
        ], part, (Pose.Comb, null), (Pose.Drink, "🧼"), (Pose.BrushTeeth, null), (Pose.Hold, "👕"), (Pose.Hold, "👖"), (Pose.Laugh, null), (Pose.Nose, null), (Pose.Head, null),
            (Pose.Wash, null), (Pose.Wave, null), (Pose.Listen, null), (Pose.Toes, null), (Pose.Hold, "🧦"), (Pose.Hold, "🎩"), (Pose.Hold, "👟"));
        // One line for each card, in card order, and each line begins with the word on its card.
        Tell(part,
            "Comb! Comb your hair, Hedgehog!", "Soap! Penguin is sitting on the soap.", "Toothbrush! Brush your teeth, Hippo!", "T-shirt! One T-shirt for two.",
            "Trousers! Come back, trousers!", "Tooth! This clean tooth can laugh.", "Nose! A butterfly is sitting on my nose.", "Hair! Who lives in my hair?",
            "Face! Wash your face, Pig!", "Hand! Wave your hands, Monkey!", "Ear! Big ears, little ears.", "Foot! Tickle, tickle!",
            "Sock! Snake is in my sock.", "Hat! Five hats on one head.", "Shoe! Mouse is sleeping in my shoe.");
        // They play until it's night.
        duel.Add(AsOne([new PlaceByTurnedCards(), AsOne(), .. new Backdrop[]
        {
            new(Place.Garden), new(Place.Beach), new(Place.Snow), new(Place.Farm, Mood.Evening), new(Place.Castle, Mood.Evening), new(Place.CampSite, Mood.Night), new(Place.Space),
        }.Select(place => Later(Landscape(place)))]), 0);
        // The scenes follow the order of the cards. Within a scene, what is listed later covers
        // what came before: the T-shirt comes after both friends and so hangs over the two of
        // them, and the snake and the mouse come before the sock and the shoe they are in. The
        // five hats swing between x -10 and 10 and rise by 66 each, from 90 to 354; at a size of
        // 210 they overlap into a tower, with a new one every .15.
        return duel.PlayedOn(
            // It's too much for a comb.
            View(Place.Forest, 1.3f, 0, 40,
                Friend("🦔", 200, Pose.Sit, 2, -430).Feels(Feeling.Happy),
                Pic(PictureOf("comb"), 440, 90, 420).Turned(-30).Wobbles(14, .3f),
                Friend("pip", -500, Pose.Shrug, 1.5f, -430).Feels(Feeling.Surprised)),
            Page(Place.Snow,
                AsOne(Pic("🧼", 0, -250, 620), Friend("🐧", 0, Pose.Cheer, 1.2f, -90)).At(-560, 0).Moves(160, 0, .1f, 1.2f),
                Pic("🫧", -560, 130, 330).Comes(.5f), Pic("🫧", -200, 320, 240).Comes(.9f),
                Friend("zarir", 700, Pose.Fall, 1.1f, -400).Feels(Feeling.Surprised)),
            Page(Place.River,
                Friend("🦛", 160, Pose.Cheer, 2, -430),
                Pic(Brush, -190, -20, 720).Bobs(0, 90, .2f, .4f).Bobs(0, 90, 1, .4f),
                Friend("pip", -680, Pose.Cheer, 1.2f, -400).Feels(Feeling.Laughs)),
            // There is room for two.
            Page(Place.Street, Mood.Evening,
                Friend("zarir", -180, Pose.Stand, 1.3f, -400).Feels(Feeling.Angry), Friend("pip", 180, Pose.Stand, 1.45f, -400).Feels(Feeling.Laughs),
                Stretched("👕", 0, -165, 1080, 405)),
            Page(Place.Beach,
                AsOne(Pic("👖", 0, -120, 620).Floating(), Friend("🦀", 0, Pose.Cheer, .7f, 130)).At(40, 0).Wobbles(9, .2f).Moves(420, 0, .2f, 1.6f),
                Friend("zarir", -640, Pose.Run, 1.4f, -410).AtIt().Wears(Clothes.Shorts).Moves(-300, -410, .2f, 1.6f)),
            View(Place.Party, 1.2f, 0, 40,
                LaughingTooth().At(60, -60).Wobbles(8, .3f),
                Friend("pip", -600, Pose.Laugh, 1.3f, -410), Pic(Brush, 620, -60, 520).Floating().Wobbles(16, .4f)),
            View(Place.Garden, 1.6f, 200, 60,
                Friend("jun", 100, Pose.Stand, 2.1f, -800).Feels(Feeling.Surprised).OnFace(Pic("🦋", 0, 0, 0), .15f, .26f),
                Friend("pip", -620, Pose.Nose, 1.3f, -410)),
            // A whole family lives there.
            View(Place.Hills, Mood.Evening, 1.4f, 0, 60,
                Wild(Friend("fox", 60, Pose.Head, 1.9f, -880)).Feels(Feeling.Surprised),
                Friend("🐦", -60, Pose.Sit, .5f, 270).Comes(.3f), Friend("🐥", 170, Pose.Sit, .42f, 260).Comes(.6f),
                Friend("zarir", -660, Pose.Laugh, 1.2f, -410)),
            View(Place.Farm, 1.3f, 0, 40,
                Friend("🐖", 120, Pose.Stand, 2, -430), Pic("🧽", 110, 30, 260).Wobbles(16, .2f).Wobbles(16, .8f),
                Friend("pip", -620, Pose.Laugh, 1.2f, -410)),
            Page(Place.Jungle, Friend("🐵", 0, Pose.Cheer, 1.7f, -430).Feels(Feeling.Laughs), Friend("pip", -640, Pose.Wave, 1.2f, -410)),
            Page(Place.Zoo, Friend("🐘", 240, Pose.Stand, 1.7f, -430), Friend("mouse", -480, Pose.Ears, .9f, -430)),
            Page(Place.Beach,
                Friend("jun", 220, Pose.SitOnTheGround, 1.8f, -380).Wears(Clothes.Barefoot).Feels(Feeling.Laughs),
                Pic("🪶", -80, -250, 300).Wobbles(20, .1f).Wobbles(20, .6f),
                Friend("zarir", -620, Pose.Laugh, 1.3f, -410)),
            Page(Place.Desert, Friend("🐍", -70, Pose.Wave, 1.5f, -20).Comes(.3f), Pic("🧦", 0, -130, 720), Friend("pip", 640, Pose.Shrug, 1.2f, -410).Feels(Feeling.Surprised)),
            View(Place.Street, 1.2f, 0, 40,
                Friend("fox", 0, Pose.Shrug, .95f, -430).Feels(Feeling.Surprised), AsOne(Enumerable.Range(0, 5).Select(i => Pic("🎩", i % 2 * 20 - 10, 90 + i * 66, 210).Comes(i * .15f)))),
            Page(Place.Bedroom, Mood.Night, Friend("mouse", -30, Pose.Sleep, .9f, -90).Floating(), Pic("👟", 0, -170, 860).Floating(), Pic("💤", 420, 240, 260)));
    }

    /// <summary>
    /// The face is drawn over the picture of the tooth, so it has to come after it. Each white
    /// glint lies 12 to the right of its eye and 18 above, as -98 and 148 do for the eye at -110
    /// and 130. In the path of the mouth y grows downwards, unlike in the ovals: its 120 is below
    /// the middle, while the eyes at 130 are above.
    /// </summary>
    static Node LaughingTooth() => AsOne(
        Pic(TheTeeth, 0, 0, 860).Floating(),
        Oval(-110, 130, 62, 84, "#3B2A33"), Oval(110, 130, 62, 84, "#3B2A33"), Oval(-98, 148, 20, 24, Color.White), Oval(122, 148, 20, 24, Color.White),
        Oval(-200, 50, 90, 56, "#FF9BB5"), Oval(200, 50, 90, 56, "#FF9BB5"),
        Cut("M -110 -10 Q 0 30 110 -10 Q 90 120 0 120 Q -90 120 -110 -10 Z", 0, "#8C2F3A", "#6E2230"));
}
