/*
 * Builds two scenes about size: V4 tells four pages of sentences with a picture for each, and V5
 * is a search in the zoo where the animals at the sides change places between questions. V4 puts
 * sentences and pictures into one table, gives the sentences to a C4_L19_V4 and makes a node of
 * each page's pictures. The part then shows the picture whose index is that of the sentence being
 * spoken. The static methods between the two scenes draw those pictures.
 */
namespace Kestova.Camps;

// Who is big, and who is tiny? One is seen beside the other.
public sealed partial class C4_L19
{
    public Node V4()
    {
        (string Line, Node Picture)[][] pages =
        [
            [("This is the giraffe.", OnlyLegs()), ("The giraffe is tall.", AboveTheHouse()), ("She can look into our window.", AtTheWindow()), ("Good morning, Giraffe!", GoodMorning())],
            [("This is the snake.", HerHead()), ("The snake is long. Very long!", RoundTheGarden()), ("Here is her head. But where is her tail?", TheWashingLine())],
            [("The elephant is big.", AsBigAsAHill()), ("The ant is tiny.", InMyHand()), ("Can you see her? She is on his nose!", OnHisNose()), ("Achoo! Where is the ant now?", SheFlies())],
            [("The caterpillar is short.", ShorterThanThat()), ("But he has a lot of feet.", HisFeet(0)), ("He needs a lot of socks!", SocksForHim()), ("One, two, three … Six pairs of socks!", HisFeet(6))],
        ];
        // Sentences and clips are taken from the same row in the same order, since PContent pairs
        // them by position and stops at the shorter of the two.
        var part = new C4_L19_V4 { data = [.. pages.Select(page => new C4_L19_V4_Data { strs = [.. page.Select(said => said.Line)], audioClips = Spoken(page.Select(said => said.Line)) })] };
        // The part changes pictures only if a page has exactly as many children as sentences, here
        // four and four. Anything else added to a page as a child would leave its first picture
        // standing there for all sentences.
        return Scene(part, pages.Select(page => new Node("page") { With = { page.Select((said, i) => i == 0 ? said.Picture : Later(said.Picture)) } }.Fill()));
    }

    // Four trees? No, they have spots.
    static Node OnlyLegs() => View(Place.Street, 1.5f, -100, 60,
        Pic("giraffe stands", 330, 900, 2900).Floating(),
        Friend("jun", -560, Pose.PointUp, 1.15f, -430).Feels(Feeling.Surprised).FacingRight());

    static Node AboveTheHouse() => View(Place.Street, 1, 0, 0,
        Pic("giraffe stands", 130, 90, 1020).Floating(),
        Pic("🏠", 600, -130, 560),
        Friend("jun", -560, Pose.PointUp, .7f, -400).FacingRight().Feels(Feeling.Surprised));

    /// <summary>
    /// Places inside the window count from its middle. The giraffe's picture of 1500 sits at -420,
    /// so its top is at 330, just under the window's upper edge at 350, and most of her stays below
    /// the sill.
    /// </summary>
    static Node AtTheWindow() => View(Place.Bedroom, 1.5f, 0, 60,
        Window(330, 90, 760, 700, Landscape(Place.Street, .9f, 0, -40), Pic("giraffe laughs", 130, -420, 1500)),
        Friend("jun", -480, Pose.Mouth, 1.4f, -520).Wears(Clothes.Pyjamas).FacingRight().Feels(Feeling.Surprised));

    static Node GoodMorning() => View(Place.Bedroom, 1.9f, 0, 60,
        Window(300, 60, 1000, 880, Landscape(Place.Street, .9f, 0, -40), Pic("giraffe laughs", 170, -560, 2000)),
        Friend("jun", -460, Pose.Wave, 1.7f, -640).Wears(Clothes.Pyjamas).FacingRight().Feels(Feeling.Happy),
        Pic("💛", -90, 380, 170).Comes(.6f));

    static Node HerHead() => View(Place.Garden, 1.6f, 100, 60,
        Pic("long snake", -330, -60, 2000).Floating(),
        Friend("jun", 690, Pose.Wave, 1.15f, -440).Feels(Feeling.Happy));

    // From her tail by the house to her head one can follow her with a finger.
    static Node RoundTheGarden()
    {
        const float thick = 84;
        // The body is one row of 121 points: to the right at about 40, round a half circle of
        // radius 95 down to -150, back to the left, round another of radius 90 down to -330, and
        // right again until x = 510. The half circles begin and end at the heights of the rows
        // they join, so the cord has no break.
        Vector2[] along =
        [
            .. Enumerable.Range(0, 36).Select(i => new Vector2(-760 + i * 42, 40 + 14 * MathF.Sin(i * .7f))),
            .. Enumerable.Range(0, 9).Select(i => new Vector2(750 + 95 * MathF.Sin(i * MathF.PI / 8), -55 + 95 * MathF.Cos(i * MathF.PI / 8))),
            .. Enumerable.Range(0, 36).Select(i => new Vector2(720 - i * 42, -150 + 14 * MathF.Sin(i * .7f))),
            .. Enumerable.Range(0, 9).Select(i => new Vector2(-780 - 90 * MathF.Sin(i * MathF.PI / 8), -240 + 90 * MathF.Cos(i * MathF.PI / 8))),
            .. Enumerable.Range(0, 31).Select(i => new Vector2(-750 + i * 42, -330)),
        ];
        // Three cords on the same points make her round: a dark one 84 thick, a lighter one of
        // about 66 moved up by 4, and a streak of about 18 moved up by 15. Every fifth point gets
        // a spot on the lower side. The head comes after them and covers the open end at 510.
        return View(Place.Garden, 1, 0, 0,
            Cord("#2F9E62", thick, along),
            Cord("#5CCB72", thick * .78f, along.Select(p => p + new Vector2(0, thick * .05f))),
            Cord("#9BE58F", thick * .22f, along.Select(p => p + new Vector2(0, thick * .18f))),
            AsOne(along.Where((_, i) => i % 5 == 2).Select(p => Oval(p.X, p.Y - thick * .18f, 20, 20, "#FFD34E"))),
            Pic(SnakesHead, 610, -300, 300).Mirrored().Wobbles(5, .4f),
            Friend("jun", 100, Pose.Sit, .75f, 70).Feels(Feeling.Surprised).Floating(),
            Friend("mouse", -430, Pose.SitOnTheGround, .6f, 70).Feels(Feeling.Laughs).Floating());
    }

    // Grandma has found it.
    static Node TheWashingLine() => View(Place.Garden, 1.3f, 60, 20,
        Stroke("M -560 120 Q -640 -40 -400 0 T 720 -40", 56, "#5CCB72", "#2F9E62").At(0, 270),
        Stroke("M 0 0 Q 60 -40 190 -10", 30, "#5CCB72", "#2F9E62").At(700, 308),
        Pic(SnakesHead, -600, 60, 260).Wobbles(6, .4f),
        AsOne(new (Sprite Thing, float X, float Y)[] { ("👕", -70, 130), ("🧦", 130, 140), ("👗", 320, 120), ("🧦", 500, 140) }.Select((w, i) => Pic(w.Thing, w.X, w.Y, 270).Wobbles(7, .3f + i * .2f))),
        Friend("grandma", 720, Pose.Hold, 1.1f, -430, "🧦").Feels(Feeling.Happy),
        Friend("jun", -300, Pose.Think, 1.05f, -450).Feels(Feeling.Surprised));

    static Node AsBigAsAHill() => View(Place.Jungle, 1.2f, 0, 20,
        Friend("🐘", 200, Pose.Stand, 2.15f, -430),
        Friend("jun", -740, Pose.PointUp, .75f, -420).FacingRight().Feels(Feeling.Surprised));

    static Node InMyHand() => View(Place.Jungle, 1.9f, -100, 60,
        Friend("jun", -560, Pose.Point, 1.8f, -660).FacingRight(),
        Glass(330, 80, 820, Oval(0, -340, 1000, 440, "#8FDB78", "#4FA862"), Pic("ant laughs", 0, -60, 520).Wobbles(5, .4f)));

    static Node OnHisNose() => View(Place.Jungle, 1.8f, 100, 60,
        Pic("elephant faces us", 60, -130, 1450),
        Pic("ant laughs", 60, -40, 260).Bobs(0, 30, .4f).Bobs(0, 30, 1.2f));

    /// <summary>
    /// Flight and turning share start and length, so the ant makes two whole turns (-720) and comes
    /// to rest upright at 1.0, close to Jun's face. The puff of wind comes just before, at .1.
    /// </summary>
    static Node SheFlies() => View(Place.Jungle, 1.2f, 0, 20,
        Friend("🐘", 420, Pose.Water, 1.9f, -430),
        Pic("💨", -60, 250, 420).Comes(.1f),
        Friend("jun", -660, Pose.Nose, 1.25f, -430).FacingRight().Feels(Feeling.Surprised),
        Pic("ant gasps", 60, 330, 130).Moves(-640, 185, .2f, .8f).Turns(-720, .2f, .8f));

    // A leaf is enough for him. She needs the whole garden.
    static Node ShorterThanThat() => View(Place.Meadow, 1.5f, 0, 60,
        Pic("long snake", 0, 95, 1850).Floating(),
        Pic("🐛", 0, -275, 380).Floating().Wobbles(5, .4f));

    /// <summary>
    /// Socks use the steps of the feet, 96 apart and every second one 14 higher, so each sits 23
    /// above its foot. With 0 there are none, and with 6 the last comes at 2.0. There are six feet,
    /// so more socks than that would hang beside him.
    /// </summary>
    static Node HisFeet(int socks) => View(Place.Meadow, 2, 0, 100,
        Pic("🐛", 0, 100, 1000).Floating(),
        // All of them stand on the ground.
        AsOne(Enumerable.Range(0, 6).Select(i => Oval(-85 + i * 96, -285 + i % 2 * 14, 92, 62, "#FF9F5A", "#D9662B"))),
        AsOne(Enumerable.Range(0, socks).Select(i => Pic("🧦", -85 + i * 96, -262 + i % 2 * 14, 170).Comes(.1f + i * .38f).Sounds("fx:pop", .1f + i * .38f))));

    /// <summary>
    /// Whole-number division makes two rows of three: i = 4 hangs at x = -420 and y = 20. Each row
    /// is 100 below its line, at 390 and 120, and has to move with it.
    /// </summary>
    static Node SocksForHim() => View(Place.Meadow, 1.5f, -100, 60,
        Friend("grandma", 560, Pose.Hold, 1.5f, -560, "🧶").Feels(Feeling.Surprised),
        AsOne(new[] { 390f, 120 }.Select(y => Cord("#C98E5C", 9, new(-1000, y + 20), new(-420, y), new(180, y + 20)))), Box(180, 60, 26, 760, 12, "#B97B4B", "#8A5A3C"),
        AsOne(Enumerable.Range(0, 6).Select(i => Pic("🧦", -720 + i % 3 * 300, 290 - i / 3 * 270, 250).Comes(.1f + i * .15f))),
        Pic("🐛", -330, -280, 330).Floating());

    // In the zoo one comes so near that it is dangerous for ice cream.
    public Node V5()
    {
        const string line = "We are at the zoo. Who is big, and who is tiny?";
        // Those at the sides change places.
        static Node Changes(Node who, float left, float right, bool first)
        {
            // One place for each of the five questions, in turns. The giraffe goes -650, 690, -650
            // and so on, while caterpillar and ant start on the right and go the other way, so she
            // never shares a side with them. Height stays as it was.
            Vector2 one = new(first ? left : right, who.Position.Y), other = one with { X = first ? right : left };
            return who.With(new MovesWithQuestions { At = [one, other, one, other, one] });
        }
        // The last list asks for the entries of Words in the order 4, 1, 2, 0, 3. A sixth question
        // would need a sixth place in Changes as well.
        return new C4_L19_V5 { initStr = line, initAudio = Spoken(line) }.LooksFor(Place.Zoo,
            [
                AsOne(new LiesThereAgain()),
                Pic("scenery/palm", -830, 120, 820),
            ],
            [
                Changes(Spot("tall", -650, 80, 420, 740, Pic("giraffe stands", -650, 60, 860),
                    Pic("giraffe laughs", -650, 60, 860), Pic("👒", -645, 430, 180).Comes(.3f)), -650, 690, true),
                Spot("big", 60, 40, 640, 600, Friend("🐘", 60, Pose.Stand, 1.6f, -255),
                    Friend("🐘", 60, Pose.Water, 1.6f, -255), Pic("💦", -360, 290, 260).Comes(.3f).Sounds("fx:splash", .3f)),
                Spot("long", -60, -290, 860, 160, Pic("long snake", -60, -310, 900), Pic("long snake", -60, -310, 900).Wobbles(4, .1f), Pic("🎵", 330, -160, 150).Comes(.3f)),
                Changes(Spot("short", 710, -270, 330, 240, Pic("🐛", 710, -260, 360), Pic("🐛", 710, -260, 360).Leaves(.5f), Pic("🦋", 680, -260, 300).Comes(.5f).Moves(560, -20, .6f, .8f)), -720, 710, false),
                Changes(Spot("tiny", 720, 180, 420, 420, Glass(710, 190, 420, Pic("ant stands", 0, -20, 260)),
                    Glass(710, 190, 420, Pic("ant laughs", -10, -50, 230), Pic("🍦", -10, 80, 170))), -690, 720, false),
            ],
            [.. new[] { 4, 1, 2, 0, 3 }.Select(i => (Words[i].Question, Words[i].Text))]);
    }
}
