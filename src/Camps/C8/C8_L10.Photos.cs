/*
 * Builds two lesson parts on irregular past forms: one matches clues to past-tense photos, the
 * other has the learner find a verb's present and past. In both, a table of rows holds the
 * content, and the scene is made from it anew at each call, with nothing kept in the class. In V8
 * a row's position ties its question, two cards, two word panels and answer picture together, so
 * these lists must run in one order. Once a pair is found, C8_L10_V8 shows the child of "answers"
 * with the question's number and tells the row's reply.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The machine shows what it has seen, and today's words turn into yesterday's.
public sealed partial class C8_L10
{
    /// <summary>
    /// A row is the past form, its sentence, a first picture and a second picture or null. The
    /// questions below name a row by its past form, so a changed word has to change in both places.
    /// They ask for the eight rows that have a second picture, in another order, and their words
    /// describe that picture: the bone under the roses is in the second page of "dug". The lumps of
    /// earth start at one point and are sized by their third number over 50, so 100 gives 2 and 44
    /// gives .88.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L10_V4(), Place.Hills,
        ("The machine took eleven photos. Look!", AtItsDoor([],
            Snap("🥧", 580, 225, -8), Snap("👒", 600, -90, 9), Snap("🦴", 330, -215, -6), Friend("owl", 970, Pose.Cheer, 1.15f).Feels(Feeling.Surprised))),
        [
            ("threw", "Panda threw a pie.", Page(Place.SchoolYard, Friend("panda", 0, Pose.Throw, 1.25f, holds: "🥧").FacingRight()), null),
            ("caught", "Bear caught it. Oops!", Page(Place.SchoolYard, Friend("bear", 0, Pose.Shoulders, 1.4f).Feels(Feeling.Surprised).OnFace(Pic("🥧", 0, 0, 0), -.1f, .95f)), null),
            ("drew", "Mei drew him.", Page(Place.Classroom, Friend("mei", -420, Pose.Point, 1.25f).FacingRight().Feels(Feeling.Laughs),
                Drawn(280, 30, 1.1f, Pic("🐻", 0, 10, 460), Pic("🥧", 0, -40, 290))), null),
            ("swam", "Fox swam after his hat.", Page(Place.River, Pic("👒", 540, -110, 260).Moves(620, -110, .1f, 2).Floating(), Friend("fox", -160, Pose.Swim, 1.3f, -250)),
                Page(Place.Beach, Friend("fox", 0, Pose.Ears, 1.25f, wears: "👒").Feels(Feeling.Happy), Pic("💦", -330, 200, 260).Comes(.2f), Pic("💦", 330, 200, 260).Mirrored().Comes(.5f))),
            ("flew", "Owl flew with the ducks.", View(new(Place.Mountains), 1.2f, 0, 80, Friend("owl", 0, Pose.Fly, 1.15f, -240), Friend("🦆", -560, Pose.Fly, .8f, 60), Friend("🦆", 560, Pose.Fly, .8f, 100)),
                Page(Place.Mountains, Friend("owl", -60, Pose.Fly, 1, -120), Friend("🦆", 480, Pose.Fly, .9f, 0), Pic("☁️", -560, -330, 900), Pic("☁️", 60, -400, 900), Pic("☁️", 640, -330, 900))),
            ("dug", "The dog dug a hole.", Page(Place.Garden, [Oval(110, -330, 620, 150, "#8A5A3C", "#5E3A24"), Friend("🐕", -140, Pose.Dig, 1.35f),
                    // Lumps of earth fly.
                    .. new[] { (330, -90, 70), (430, 70, 100), (560, -30, 56), (300, 150, 60), (640, 160, 84), (480, 250, 50), (740, 40, 64), (590, 320, 44), (400, -190, 46) }.Select((at, i) =>
                        Cut("M -44 -6 Q -40 -40 -4 -42 Q 20 -56 36 -28 Q 58 -8 38 22 Q 16 46 -12 38 Q -46 34 -44 -6 Z", 3, "#A9734B", "#6E452B").Sized(at.Item3 / 50f).At(240, -280).Moves(at.Item1, at.Item2, .06f * i, .5f))]),
                Page(Place.Garden, Near("roses", 60, -190, 700), Pic("🦴", 60, -330, 330), Friend("🐕", -500, Pose.Laugh, 1.05f))),
            ("drove", "Dad drove the wrong way.", Page(Place.Desert, Friend("dad", 120, Pose.Drive, 1).Walks(-220, .1f), Pic("🪧", 560, -110, 460), Pic("⬅️", 560, 0, 170)),
                Page(Place.Desert, Friend("dad", 60, Pose.Drive, .9f).Walks(-300, .1f), Friend("🐫", 470, Pose.Stand, 1.3f).Feels(Feeling.Laughs))),
            ("wrote", "Pip wrote a letter.", Page(Place.Room, Friend("pip", 0, Pose.Write, 1.35f)),
                Page(Place.Room, Friend("pip", -130, Pose.Hold, 1.4f, holds: "✉️").Feels(Feeling.Proud), Pic("🧦", 330, -210, 360).Hops(.3f))),
            ("saw", "Grandpa saw a star.", Page(Place.Night, Friend("grandpa", -260, Pose.PointUp, 1.15f), Pic("⭐", 360, 160, 460)),
                Page(new Backdrop(Place.Hills, Mood.Night), Friend("grandpa", -300, Pose.UseATelescope, 1.15f).FacingRight(), Pic("⭐", 480, 200, 430).Wobbles(8, .2f))),
            ("found", "Mouse found a coin.", Page(Place.Kitchen, Friend("mouse", 0, Pose.Hold, 1.6f, holds: "🪙")),
                Page(Place.Kitchen, Pic("🪑", 0, 20, 880), Friend("mouse", -420, Pose.Cheer, 1), Pic("🪙", 0, -300, 190).Wobbles(14, .2f))),
            ("fell", "Zarir fell.", Page(Place.Kitchen, Friend("zarir", 0, Pose.Fall, 1.25f)),
                Page(Place.Kitchen, Friend("zarir", -60, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Surprised), Pic("banana-skin", 430, -270, 300), Pic("💫", -60, 420, 220).Comes(.2f))),
        ],
        ("Now there's a bone under the roses. Who was it?", "dug", "He says woof."),
        ("Water in his ears, and a smile on his face.", "swam", "He's orange."),
        ("The road was long, and his car was red.", "drove", "He has a wheel in his hands."),
        ("\"Dear Uncle, thank you for the socks.\"", "wrote", "She needs a pen and yellow fingers."),
        ("There was a banana on the floor. Oops!", "fell", "He's grey and stripy."),
        ("It was round and shiny, under a chair.", "found", "She's very small herself."),
        ("Clouds under her feet! Who was that?", "flew", "She has wings."),
        ("It was dark, and there was something bright up there.", "saw", "He's Jun's grandpa."));

    // It flies out at the door for yesterday.
    static Node Snap(Sprite of, float x, float y, float turned) => Group("snap", Door, -60, 0, 0, Box(0, 0, 300, 270, 12, "#FFFFFF", "#E9EDF5"), Box(0, 14, 262, 206, 8, "#BFE6FF", "#8CC9F2"), Pic(of, 0, 14, 190).Floating())
        .Turned(turned).Moves(x, y, .1f, .7f);

    /// <summary>
    /// Seen is the picture for the question and Then the one for the answer. Now and Past serve
    /// three times: as card identifiers, as the answer text "swim,swam", and as the words on the
    /// panels. A verb is therefore corrected in its row alone, but its Line, Told and pictures must
    /// still fit it.
    /// </summary>
    public Node V8()
    {
        // People stand left of the middle because the word panels are 350 wide around 765. Other
        // things are placed from x too, so they shift along with it. The falling snail moves to 0,
        // not x, because the group is what moves and its contents already carry x; adding it there
        // would count it twice.
        const float x = -170;
        (string Line, string Now, string Past, string Told, Node Seen, Node Then)[] asked =
        [
            ("In the water!", "swim", "swam", "Mei swam to the island.",
                Page(Place.River, Friend("mei", x, Pose.Swim, 1.2f, -250)), Page(Place.Island, Friend("mei", x, Pose.Cheer, 1.15f), Pic("🌴", x + 420, 0, 640))),
            ("On a bike!", "ride", "rode", "Jun rode through a puddle.",
                Page(Place.Park, Friend("jun", x, Pose.RideABike, 1.15f)),
                Page(Place.Park, Oval(x, -340, 800, 110, "#7CC4F2", "#4C9BD6"), Friend("jun", x - 60, Pose.RideABike, 1.15f).Feels(Feeling.Laughs),
                    Pic("💦", x - 420, -160, 330).Comes(.2f), Pic("💦", x + 420, -160, 330).Mirrored().Comes(.3f))),
            ("With a pencil!", "draw", "drew", "Pip drew a square egg.",
                Page(Place.Classroom, Friend("pip", x, Pose.Draw, 1.3f)),
                Page(Place.Classroom, Friend("pip", x - 360, Pose.Point, 1.15f).FacingRight(),
                    Drawn(x + 210, 20, 1, Box(0, 10, 330, 360, 50, "#FFE3A6", "#F2B95A"), Pill("eye", -60, 50, 34, 40, Color.Ink),
                        Pill("eye", 60, 50, 34, 40, Color.Ink), Pill("mouth", 0, -50, 90, 22, Color.Red)))),
            ("Away with the ball!", "throw", "threw", "Panda threw it to Bear.",
                Page(Place.SchoolYard, Friend("panda", x + 100, Pose.Throw, 1.15f)),
                Page(Place.SchoolYard, Friend("panda", x - 360, Pose.Cheer, 1), Friend("bear", x + 280, Pose.Hold, 1.05f).Feels(Feeling.Surprised),
                    Pic("🥎", x - 200, 100, 170).Moves(x + 280, -140, .1f, .7f))),
            ("Here it comes! Hands up!", "catch", "caught", "Bear caught three at once.",
                Page(Place.Meadow, Friend("bear", x, Pose.Catch, .9f)), Page(Place.Meadow, Friend("bear", x, Pose.Hold, 1.02f, holds: "🏀", wears: "⚽").Feels(Feeling.Proud), Pic("🥎", x + 165, -110, 150))),
            ("Up in the air!", "fly", "flew", "Owl flew round the clock.",
                Page(Place.Hills, Friend("owl", x, Pose.Fly, 1.1f, -260)), Page(new Backdrop(Place.Street, Mood.Evening), Pic("clock-tower", x + 60, 0, 900), Friend("owl", x - 440, Pose.Fly, .75f, -160).Moves(x + 400, -100, .1f, 1.6f))),
            ("Down on your bottom!", "fall", "fell", "Snail fell very slowly.",
                Page(Place.Playground, Friend("snail", x, Pose.Fall, 1.3f)), Page(Place.Hills, AsOne(Pic("☂️", x, 290, 560), Friend("snail", x, Pose.Cheer, 1.1f, -200).Floating()).Moves(0, -120, .1f, 3))),
            ("In a car!", "drive", "drove", "Dad drove past his own house.",
                Page(Place.Street, Friend("dad", x, Pose.Drive, 1.08f)), Page(Place.Hills, Pic("🏡", x - 300, 0, 720), Friend("dad", x + 60, Pose.Drive, .85f).Walks(x + 200, .2f))),
            ("With a spoon!", "eat", "ate", "Fox ate yesterday's cake today.",
                Page(Place.Kitchen, Friend("fox", x - 160, Pose.Eat, 1.12f, holds: "🥄"), Table(x + 330, Ground, 420, 230), Pic("🍰", x + 330, 50, 300)),
                Page(Place.Kitchen, Friend("fox", x - 200, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Content), Table(x + 330, Ground, 420, 230), Pic("🍽️", x + 330, -70, 300),
                    Pic("crumbs", x + 330, -60, 140))),
            ("A letter!", "write", "wrote", "Grandma wrote back at once.",
                Page(Place.LivingRoom, Friend("grandma", x, Pose.Write, 1.1f)), Page(Place.Street, Friend("grandma", x - 260, Pose.Cheer, 1.1f), Pic("📮", x + 300, -80, 540), Pic("✉️", x + 60, 260, 230).Moves(x + 300, 0, .2f, .8f).Leaves(1.1f))),
        ];
        // Questions in one bank. Rows 0 to 4 give i / half = 0 and rows 5 to 9 give 1, and just
        // those two banks are built below. An eleventh row would get 2 and its picture and words
        // would stand in neither bank, so more rows need another Bank call.
        const int half = 5;
        // In the corner time goes back.
        foreach (var a in asked) a.Then.Add(Backwards(-830, 250, 170));
        // Kept in an array because the same node is used twice: inside its question in Bank, and
        // as what ComesAlive does in "answers". The loop above adds the backwards sign to the
        // row's own Then node, which is the node passed on here.
        Node[] then = [.. asked.Select(a => Later(a.Then))];
        // With ten rows bigProblems is 5 and 10, running totals and not two sizes of 5. Cards go
        // today, yesterday, row by row, so row 3 owns cards 6 and 7, "throw" and "threw". The
        // answer text joins the same two words with a comma and no space. The first question alone
        // also says what to do.
        var part = new C8_L10_V8
        {
            bigProblems = [half, asked.Length],
            cards = [.. asked.SelectMany(a => new[] { a.Now, a.Past }).Select(word => new Card { _identifier = word })],
            problems = [.. asked.Select((a, i) => Ask(i == 0 ? $"{a.Line} Find today and yesterday." : a.Line, $"{a.Now},{a.Past}").Reply(a.Told))],
        };
        // Select hands Word the position within the bank, so numbering starts at 0 again in the
        // second one. Number 2, "ride", stands at 270 - 2 * 162 = -54, and number 4, "draw", is
        // back at 270. The two words of a pair have neighbouring numbers and so never share a
        // height. The arrays are filled once, since the banks and the part must hold the same
        // panels.
        Node[][] words = [.. asked.Chunk(half).Select(group => group.SelectMany(a => new[] { a.Now, a.Past }).Select(Word).ToArray())];
        // Flattening the banks gives back the order of cards, so panel 10 and card 10 are both
        // "fly". Sorting or shuffling one list alone would put words on the wrong cards.
        part.cardTransList = [.. words.SelectMany(w => w)];
        // The name "answers" and its one child per question are needed by C8_L10_V8: Lacks
        // compares the count with problems, and CorrectAnswer picks the child by question number.
        // In Bank, questions of the other bank get an empty node, so a child's position stays the
        // question's number in both banks.
        return WithCounter(On(Place.Meadow, Scene(part, [Bank(0), Later(Bank(1)), Group("answers", 0, 0, 0, 0, asked.Select((a, i) => Later(Group("answer", 0, 0, 0, 0, new ComesAlive { Waits = a.Seen, Does = then[i] }))))])), part,
            // Who goes in today comes out as he was.
            AtItsDoor([], Friend("fox", 440, Pose.Wave, .72f, holds: "🍼").Feels(Feeling.Happy), Friend("owl", 860, Pose.Mouth, 1.1f).Feels(Feeling.Surprised)))
            .Ends("fox", "See you yesterday!");

        // The words lie over the pictures that ask for them.
        Node Bank(int bank) => new Node("bank")
        {
            With = { new Node("seen") { With = { new TurnsWithQuestions(), asked.Select((a, i) => Later(i / half == bank ? new Node("question") { With = { a.Seen, then[i] } }.Fill() : AsOne())) } }.Fill(), FewAtOnce.Of(words[bank]), words[bank] },
        }.Fill();

        // Four of them are there at a time.
        static Node Word(string word, int number) => Panel(word, 765, 270 - number % 4 * 162, 350, 144, Pastels[number % 5],
            RightMark(354, 144),
            Text(word, 84, 0, 0, 330, weight: 800),
            WrongSign(120));
    }
}
