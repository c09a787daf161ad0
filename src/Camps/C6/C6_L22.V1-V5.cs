/*
 * Builds five pages of a lesson about a library, each returned by one public method as a finished
 * tree of nodes. V1, V2 and V4 only tell: they draw their pictures and hand them, with the spoken
 * lines, to Story, PhotoWall and TalkInPictures. V3 and V5 are played with cards, so they also
 * fill a part with questions, answers, cards and places that must agree by name and by position.
 * V3 leaves most of that to Gaps and adds its cards afterwards, while V5 fills its lists as it
 * draws. The small methods lend the pages the same friends, library card and books.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Shelves;

namespace Kestova.Camps;

// Owl wants it quiet, and is the loudest of all.
public sealed partial class C6_L22
{
    /// <summary>
    /// Heap, V7 and V8 pick from these by i % 4, so a book added or taken away here asks for a new
    /// divisor there. V8 also takes the first three directly, for the books on the shelf.
    /// </summary>
    static readonly Sprite[] books = ["📕", "📗", "📘", "📙"];

    /// <summary>
    /// In these four helpers the size comes before the height, so a fourth argument without a name
    /// is the height: Owl(420, Pose.Read, 1.2f, -260) stands at -260, behind the desk. Without it a
    /// friend stands at -430. Owl and Panda start at size 1.2, Mouse and Rabbit at 1.1.
    /// </summary>
    static Node Owl(float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend("owl", x, pose, size, y, holds);

    static Node Mouse(float x, Pose pose, float size = 1.1f, float y = -430, Sprite? holds = null) => Friend("mouse", x, pose, size, y, holds);

    static Node Panda(float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend("panda", x, pose, size, y, holds);

    static Node Rabbit(float x, Pose pose, float size = 1.1f, float y = -430, Sprite? holds = null) => Friend("rabbit", x, pose, size, y, holds);

    // Jun's funny photo: it has his hair.
    static Node Potato(float x, float y, float size) => Group("photo", x, y, 340, 340,
        Pic("🥔", 0, 0, 340), Stroke("M -10 -128 Q -50 -190 -8 -212", 26, "#4A3026"), Stroke("M 6 -128 Q 10 -196 50 -200", 26, "#4A3026"),
        AsOne(new[] { -48, 48 }.Select(eye => AsOne(Oval(eye, 36, 56, 66, Color.White), Oval(eye + 6, 32, 28, 36, "#2E3445")))), Stroke("M -44 36 Q 0 84 44 36", 12, "#8A3F2A")).Sized(size / 340);

    /// <summary>
    /// V2 shows the card 560 wide and V3 860 wide. CardOf works from the width alone, so it is the
    /// same card in both.
    /// </summary>
    static Node JunsCard(float x, float y, float width) => CardOf("Jun", x, y, width);

    /// <summary>
    /// The measures are shares of the width, and so the card keeps its proportions: 860 wide gives
    /// about 525 high, a photo of 361 and letters of 189. The photo is Potato whatever the name,
    /// which is why Mouse's card in V8 shows one too and Owl can call it lovely.
    /// </summary>
    static Node CardOf(string name, float x, float y, float width) => Panel("card", x, y, width, width * .61f, "#8FD3F5", Potato(-width * .24f, 0, width * .42f), Text(name, width * .19f, width * .22f, 0, width * .45f, weight: 800));

    /// <summary>A thick book that lies there: its covers, its back and the edges of its pages.</summary>
    static Node Thick(float x, float y, float wide, int number)
    {
        // The six colours repeat, so books 1 and 7 look alike. The number must not be negative,
        // because a negative remainder is no index.
        Color colour = new Color[] { "#F2647A", "#3D9BFF", "#FFC93C", "#57C568", "#9B6BD6", "#FF8A3D" }[number % 6];
        // The height follows the width, and covers, back and pages are shares of the two. A book
        // 340 wide is about 122 high, and its pages end some 12 short of the covers at the open
        // side.
        var high = wide * .36f;
        return Group($"book {number}", x, y, wide, high,
            Box(high * .15f, 0, wide - high * .5f, high * .7f, 4, "#FFF6E0", "#E3CFA8"),
            Box(0, high * .4f, wide, high * .22f, high * .1f, colour), Box(0, high * -.4f, wide, high * .22f, high * .1f, colour, colour.Darker(.2f)),
            Box(wide * -.46f, 0, high * .3f, high, high * .14f, colour, colour.Darker(.15f)));
    }

    // As they fell: closed, open, on their backs.
    static Node Heap(float top) => AsOne(Enumerable.Range(0, 24).Select(i =>
    {
        // Three rows of eight, each 130 lower than the last, with the middle one shifted by 120 so
        // that the books don't stand in columns. The row comes from dividing whole numbers, so i
        // must stay an int. The remainder looks like chance but gives the same heap each time.
        // Book 9 is in column 1 of row 1: x = 270 - 930 + 120 = -540, and y = top + 40 - 130 - 33
        // = top - 123.
        var (x, y) = (i % 8 * 270 - 930 + i / 8 % 2 * 120, top + 40 - i / 8 * 130 - i * 37 % 50);
        // In a run of five, one book lies open, one is a picture from books and three are Thick.
        // Each turn is a remainder less half its divisor, so it leans to both sides: i * 31 % 40 -
        // 20 stays between -20 and 19.
        return i % 5 == 2 ? Pic("📖", x, y + 20, 380).Floating().Turned(i * 31 % 40 - 20) : i % 5 == 4 ? Pic(books[i % 4], x, y, 330).Floating().Turned(i * 47 % 60 - 30) : Thick(x, y, 340, i).Turned(i * 29 % 36 - 18);
    }));

    /// <summary>
    /// Twelve pictures, each with what is said in it; only the last has two speakers. Where one
    /// thing follows another, the start times carry the order. The falling shelves start at .2, .7,
    /// 1.2 and 1.7 and take .5 each, so each begins as the one before it lands. The last turns by
    /// -72 and not -27, for there is none beyond it to lean on. Bear's shoe works the same way: its
    /// second move starts at .7, when the first (.3 + .4) is over.
    /// </summary>
    public Node V1() => Story(
        ([("mouse", "Can I borrow this book?")], View(Place.Library, 1.5f, 200,
            Owl(420, Pose.Read, 1.2f, -260), Box(420, -330, 1000, 360, 20, "#C98E5C", "#A8703F"), Plank(420, -150, 1060, 50, "#8A5A3C"), Mouse(-430, Pose.Hold, 1.7f, holds: Comic).FacingRight())),
        ([("owl", "Of course. Do you have a library card?")], View(Place.Library, 2, -300, 40, Owl(-260, Pose.Explain, 1.8f, -640), Thinks(LibraryCard, 430, 150, 700).Comes(.9f))),
        ([("mouse", "Wait … crackle, crackle … here!")], View(Place.Library, 1.8f, 200, 40,
            [Pic("🎒", 60, -130, 760).Floating().Wobbles(7, .2f), Mouse(-460, Pose.Pull, 1.2f).AtIt().FacingRight(),
                .. Enumerable.Range(0, 7).Select(i => Pic("📄", 60, 0, 190).Moves(-560 + i * 220, 390 - i * 170 % 430, .1f + i * .2f, .9f).Turns(i * 50 - 150, .1f + i * .2f, .7f))])),
        ([("owl", "Shh! You must whisper here.")], View(Place.Library, 2.3f, 0, 40, Owl(0, Pose.Hush, 2, -760))),
        ([("bear", "Eek, eek, eek!")],
            View(Place.Library, 1.5f, -200, Friend("bear", 700, Pose.Walk, 1.3f, -440).Feels(Feeling.Shy).Moves(160, -440, .1f, 2), Pic("🎵", 560, 330, 190).Comes(.3f),
                Pic("🎶", -60, 360, 210).Comes(1), Owl(-600, Pose.Ears, 1.1f).Feels(Feeling.Angry))),
        ([("owl", "Shh! Take off your shoes, Bear.")], View(Place.Library, 1.6f, 300,
            Friend("bear", -160, Pose.SitOnTheGround, 1.5f, -430).Wears(Clothes.Barefoot).Feels(Feeling.Shy), Pic("👟", 290, -300, 300),
            Pic("👟", 20, -330, 290).Moves(420, -100, .3f, .4f).Moves(530, -300, .7f, .3f).Turns(-360, .3f, .7f),
            Friend("mouse", 760, Pose.Nose, 1.1f, -430).Feels(Feeling.Scared))),
        ([("fox", "Crunch! Crunch!")], View(Place.Library, 2, -200, 40, Owl(560, Pose.Ears, 1.2f).Feels(Feeling.Angry), Friend("fox", -200, Pose.Eat, 1.8f, -640, "🥕"))),
        ([("owl", "SHHHHHHH!")],
            View(Place.Library, 1.8f, 0, 40, Bookshelf(-780, 900, -460).Turns(5, .2f, .2f).Turns(-5, .5f, .2f).Turns(4, .8f, .2f),
                Bookshelf(780, 900, -460).Turns(-5, .2f, .2f).Turns(5, .5f, .2f).Turns(-4, .8f, .2f), Owl(0, Pose.Shout, 1.6f, -560).Grows(1.1f, .2f, .5f))),
        ([("owl", "Boom … boom … BOOM!")],
            View(Place.Library, Mood.Evening, 1.4f, 200, Bookshelf(-520, 760, -430).Turns(-27, .2f, .5f), Bookshelf(-215, 760, -430).Turns(-27, .7f, .5f), Bookshelf(90, 760, -430).Turns(-27, 1.2f, .5f),
                Bookshelf(420, 760, -430).Turns(-72, 1.7f, .5f), Owl(-800, Pose.Head, .9f).Feels(Feeling.Scared))),
        ([("owl", "Oops.")], View(Place.Library, Mood.Evening, 1.6f, Rabbit(-660, Pose.Mouth, 1, -300).Feels(Feeling.Surprised), Friend("bear", 640, Pose.Mouth, 1, -330).Feels(Feeling.Surprised), Owl(0, Pose.Shrug, 1.2f, -170).Feels(Feeling.Shy), Heap(-150))),
        ([("rabbit", "Oh! This one is good!")], View(Place.Library, Mood.Evening, 2, 300, 40, Rabbit(-60, Pose.Laugh, 1.5f, -480), Heap(-170), Pic("📖", 230, -60, 460))),
        ([("owl", "Ha, ha, ha!"), ("rabbit", "Shh!")], View(Place.Library, Mood.Evening, 1.5f, -200, Owl(-60, Pose.Laugh, 1.45f, -330), Rabbit(-640, Pose.Hush, 1.05f, -300), Friend("bear", 500, Pose.Hush, 1, -300), Mouse(820, Pose.Hush, .9f, -250), Heap(-210))));

    /// <summary>
    /// Place, size and pyjamas are fixed here, so in V2 he sits in the same spot asleep and crying,
    /// and just his pose and feeling differ between the two pictures.
    /// </summary>
    static Node LittleBear(Pose pose) => Friend("🐻", 360, pose, .95f, -450).Wears(Clothes.Pyjamas);

    /// <summary>
    /// Another method of this name takes a sentence and returns text; the arguments decide which
    /// one is meant. This one fixes the zoom at 1.4 and the height at 40, so both pictures of a
    /// pair in V2 are seen from the same distance.
    /// </summary>
    static Node Told(Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.4f, x, 40, with);

    /// <summary>
    /// Six words, then six tuples in the same order, from library to library card: a picture, what
    /// is said, and a picture of what comes next. A word that is added or moved needs its tuple
    /// added or moved to match. The bedroom goes without its bed in both of its pictures, so that
    /// the room doesn't change while Little Bear wakes.
    /// </summary>
    public Node V2() => PhotoWall("mouse", Place.LivingRoom,
    [
        Taught("library", "A thousand books live here, and you can visit them.", "It's quiet, and it smells of paper. Where are we?"),
        Taught("borrow", "I'm borrowing three books for the weekend.", "They're Owl's books, and I'm taking them home."),
        Taught("bring back", "On Monday I'll bring them back.", "It's Monday, and Owl wants her books. What do I do?"),
        Taught("comic", "In a comic, the pictures talk.", "POW! Zoom! Splash! What am I reading?"),
        Taught("whisper", "Shh! Little Bear is asleep. We must whisper.", "Little Bear is asleep. How do we talk?"),
        Taught("library card", "<by=jun>My name is on it, and my funny photo.", "<by=jun>Owl wants to see my name and my photo."),
    ],
        (Told(new(Place.Library), 0, AsOne(SideBySide(5, 427).Select(x => Bookshelf(x, 1050, -560).Sized(1.5f))), Pic("🪜", 0, -60, 1150), Mouse(0, Pose.Climb, 1.35f, -260)),
            "One more book … and a thousand come down!", Told(new(Place.Library), 0,
                Mouse(0, Pose.Cheer, 1.2f, -330).Meant().Feels(Feeling.Surprised), Heap(-230))),
        // She carries them out into the street, and on Monday they lie on Owl's desk again.
        (Told(new(Place.Street), -200, Pic("library with books", 230, 60, 840), Mouse(-90, Pose.Carry, 1.35f, -450, "📚").Moves(-230, -450, .4f, 2)),
            "Three books for me, and thirty for Bear!", Told(new(Place.Street), 200,
                [Friend("bear", 250, Pose.Carry, 1.15f, -440, "📚").Feels(Feeling.Effort), .. Enumerable.Range(0, 4).Select(i => Thick(250 + i % 2 * 24, 190 + i * 76, 250, i)), Mouse(-250, Pose.Carry, 1.3f, holds: "📚")])),
        (Told(new(Place.Library, Mood.Evening), -200, Owl(290, Pose.Cheer, 1.25f, -240), Box(270, -330, 700, 260, 20, "#C98E5C", "#A8703F"), Plank(270, -200, 760, 46, "#8A5A3C"), Pic("📚", 90, -50, 320), Mouse(-270, Pose.Push, 1.4f, -450).FacingRight().AtIt()),
            "Sorry, Owl! There's jam on page ten.", Told(new(Place.Library, Mood.Evening), -200,
                Owl(360, Pose.Read, 1.5f, -450).Feels(Feeling.Surprised), Mouse(-400, Pose.Beg, 1.4f, -450).FacingRight().Feels(Feeling.Shy), Pic("🍓", 360, -90, 130).Comes(.4f))),
        (Told(new(Place.Park), 0, Pic(Comic, -60, -110, 860), Pic("💥", -560, 230, 260).Comes(.3f)),
            "POW! Now I'm in the comic!", Told(new(Place.Park, Mood.Evening), 0,
                Pic(Comic, 0, -30, 900), Pic("💥", 0, 60, 760).Comes(.2f), Mouse(0, Pose.Jump, 1.2f, -230).Meant().Feels(Feeling.Laughs))),
        (Told(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 300, Together("fox", Pose.Whisper, "mouse", -190, 1.35f, -450), LittleBear(Pose.SitOnTheGround).Feels(Feeling.Asleep), Pic("💤", 330, 160, 190)),
            "Ah … achoo! Oh no, now he's awake!", Told(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 300,
                Friend("fox", -640, Pose.Ears, 1.2f, -450).Feels(Feeling.Surprised), Mouse(-170, Pose.Sneeze, 1.5f, -450).FacingRight(), Pic("💨", 130, 60, 300).Mirrored().Comes(.2f), LittleBear(Pose.Cry))),
        (Told(new(Place.LivingRoom), -300, NearTable(-220), Panel("card", 0, -20, 830, 600, "#8FD3F5", Potato(-215, 10, 380), Text("Jun", 150, 180, 110, 400, weight: 800), Text("Library", 92, 180, -60, 400, weight: 800))),
            "That's Jun, and that's his funny photo.", Told(new(Place.LivingRoom, Mood.Evening), -300,
                Friend("jun", 0, Pose.Hold, 1.6f, -500).Feels(Feeling.Laughs), JunsCard(0, -190, 560).Wobbles(5, .3f).Wobbles(5, 1.2f))));

    /// <summary>
    /// Twelve sentences with a gap and six words to fill them, each word needed twice. What stands
    /// in brackets has to be one of the words letter for letter, because an answer and its card are
    /// matched by that text. That is why the word is "the library" and its two sentences have the
    /// article inside the brackets.
    /// </summary>
    public Node V3()
    {
        // "library" alone would also do for "library card".
        string[] words = ["borrow", "comic", "library card", "bring back", "whisper", "the library"];
        // The part is made first and filled in turns: its group for the books, then what Gaps
        // writes, then the cards. Scene gets it only when all of that is done.
        var part = new C6_L22_V3();
        // These have names because each is used twice, once in the picture that is seen first and
        // again in Gone or Instead. Those need the very same node to take it away; a second Pic
        // with equal numbers would leave the first one standing.
        Node nameless = Friend("jun", -640, Pose.Point, 1.2f, -330).FacingRight(), back = Rabbit(-560, Pose.Hold, 1.05f, -330, "📕").FacingRight(), red = Pic("📕", -120, 160, 480);
        // When dragon is gone, a plain red box stands in almost the same place, (12, 190) against
        // (20, 190), so the book seems to have lost its picture. The 🐉 starts from there and moves
        // towards the spot where cake was. The box has to be moved along with the book.
        Node closed = Pic("🔒", -120, 130, 230), cake = Pic("🧁", 430, 40, 240), dragon = Pic(DragonBook, 20, 190, 560);
        // The four places are shifted by -170 and -100 to the middle of Fox's comic: (-145, 118)
        // becomes (-315, 18). The laughing cats use the same places at 180 instead of 150, so they
        // cover the first ones, and no Gone is needed.
        static Node Cats(Sprite cat, float size) => AsOne(new[] { (-145, 118), (145, 118), (-145, -88), (145, -88) }.Select(at => Pic(cat, at.Item1 - 170, at.Item2 - 100, size)));
        (string Sentence, int Side, Node Seen, Node[] Then, string Reply)[] asked =
        [
            ("<by=jun>Can I [borrow] this dragon book?", Left,
                View(Place.Library, 1.6f, 200, Friend("jun", -560, Pose.Beg, 1.25f, -330).FacingRight(), Table(120, -330, 900, 250), dragon, cake),
                // Its cover is empty now.
                [Gone(cake), Gone(dragon), Box(12, 190, 372, 478, 24, "#E5484D"), Pic("🐉", 40, 200, 200).Moves(370, 90, .1f, .8f).Grows(1.7f, .1f, .8f), Says("Yum!", 430, 385, 270)], "Yes, but don't feed it."),
            ("<by=owl>No talking in [the library]!", Left,
                View(Place.Library, 1.9f, -200, 40, Bookshelf(-110, 900, -330), Bookshelf(150, 900, -330), Owl(-540, Pose.Hush, 1.45f, -330), Bookshelf(440, 460, -330), Clock(3, 0, 440, 280, 290)),
                [Says("Tick!", 190, 20, 260)], "Only the clock may talk."),
            ("<by=fox>There's a silly cat in my [comic].", Right,
                View(Place.LivingRoom, Mood.Evening, 1.8f, 0, 40, Friend("fox", -170, Pose.Stand, 1.37f, -330).Feels(Feeling.Laughs), Pic(Comic, -170, -100, 640).Floating(), Cats("🐱", 150)),
                [Cats("😹", 180)], "<by=fox>Look, now the cats are laughing at me!"),
            ("<by=jun>That's me on my [library card].", Left,
                View(Place.LivingRoom, Mood.Evening, 1.7f, 300, 40, nameless, Table(150, -330, 960, 160), JunsCard(150, 90, 860)),
                [AsOne(new Instead { of = nameless }, Friend("jun", -640, Pose.Laugh, 1.2f, -330))], "Is that you? What a funny photo!"),
            ("<by=owl>Please [bring back] the book.", Right,
                View(Place.Library, 1.5f, 200, Owl(230, Pose.Beckon, 1.05f, -210), Box(230, -230, 760, 200, 20, "#C98E5C", "#A8703F"), Plank(230, -130, 820, 44, "#8A5A3C"), back),
                [Gone(back), Rabbit(-560, Pose.Wave, 1.05f, -330).FacingRight(), Pic("📕", -420, 0, 250).Moves(-20, 0, .1f, .7f), Mouse(550, Pose.Read, 1.1f, -340)], "Here it is! It's a very good book."),
            ("We can't shout, so we [whisper].", Right,
                View(Place.Theatre, 1.5f, -300, 40, Together("fox", Pose.Whisper, "mouse", -170, 1.3f, -330)),
                [AsOne(Thinks("👟", 400, 260, 460), Stroke("M 380 -300 Q 300 -230 330 -180 T 270 -150", 12, "#F2364D"), Stroke("M 390 -300 Q 420 -220 380 -180 T 400 -130", 12, "#F2364D")).Comes(.1f)], "Psst! Your shoelace is undone."),
            ("Can I [borrow] ten cookbooks?", Left,
                View(Place.Kitchen, 1.5f, 0, 40, [Rabbit(-520, Pose.Cheer, 1.2f, -330), .. Enumerable.Range(0, 10).Select(i => Pic("📙", 20 + i % 2 * 270, -230 + i / 2 * 106, 220))]),
                [Pic("🥕", 20, 350, 210).Comes(.1f), Pic("🥕", 290, 350, 210).Comes(.3f)], "All about carrots."),
            ("<by=mei>This [comic] has no words.", Right,
                View(Place.Bedroom, 1.6f, 200, 40, Friend("mei", -200, Pose.Hold, 1.4f, -330), Pic(Comic, -200, -90, 440), Pic("🚀", 280, 130, 280), Pic("🌙", -620, 300, 230)),
                [Pic("🚀", 280, 130, 280).Moves(-430, 300, .1f, .5f).Leaves(.6f), Pic("💥", -560, 290, 420).Comes(.6f)], "It says everything with a big \"Boom!\""),
            ("<by=mouse>I must [bring back] Bear's book, too.", Left,
                View(Place.Forest, 1.6f, -200, 40, Mouse(-560, Pose.Carry, 1.4f, -330, "📚").FacingRight(), Table(160, -330, 900, 290), Pic("📗", 0, 130, 400), AsOne(Honey(0, 0)).Sized(.4f).At(60, -40), Pic("🍯", 410, 90, 320)),
                [Pic("🐝", 620, 430, 190).Moves(330, 180, .1f, .8f), Pic("🐝", -620, 430, 190).Moves(0, 260, .3f, 1)], "There's honey on page nine!"),
            ("On Sunday [the library] is closed.", Right,
                View(Place.Street, Mood.Evening, 1.5f, 300, 40, Pic("library with books", -230, 70, 860), Pic("💤", 200, 370, 230)),
                [Pic("🔒", -230, -150, 200).Comes(.1f), Rabbit(400, Pose.Head, 1.1f, -330).Comes(.3f)], "The books have a day off."),
            ("Please [whisper]! My ears are big.", Left,
                View(Place.Library, 1.5f, 0, 40, Window(-170, 110, 760, 600, Pic("elephant faces us", 0, -60, 700)), Clock(5, 0, 430, 200, 300)),
                [Mouse(-640, Pose.Hush, 1.15f, -330).Comes(.1f)], "Sorry, Elephant! Even mice are loud for you."),
            ("<by=owl>No [library card], no book!", Left,
                View(Place.Library, Mood.Night, 1.6f, 200, 40, Owl(-620, Pose.Refuse, 1.3f, -330), Table(60, -330, 1000, 250), red, closed),
                [Gone(closed), Gone(red), Pic(LibraryCard, -230, 60, 330).Comes(.1f), Mouse(60, Pose.Carry, 1.25f, -330, "📕").FacingRight().Moves(400, -330, .2f, 1.5f)], "<by=mouse>Here is my card. Off we go, book!"),
        ];
        // The cards come in the order of words, and dragItems is made from the same array further
        // down. Card n and identifier n belong together only as long as both keep that order.
        var cards = AsBooks(words);
        // This group starts empty. It goes to the part as parentObj and to Gaps, which puts
        // Gone(books) into what follows a right answer, so whatever lies in it then leaves
        // together with it.
        var books = part.parentObj = Group("books", 0, BooksAt, 0, 0);
        // The spoken line is made from the sentence by Told, which leaves a pause where the word
        // is missing; V8 writes its own lines instead. Gaps also sets rightAudio and img, and both
        // are read below, so this call can't move down.
        Gaps(part, books, [.. asked.Select(a => (a.Sentence, Told(a.Sentence), a.Side, a.Seen, a.Then, a.Reply))]);
        // What else is heard in a library between the questions.
        part.txts =
        [
            "Shh! Somebody is reading.",
            "Ten books? I need a bus!",
            "Page ten is stuck.",
            "The clock says five. We're closing now.",
            "Good night, books!",
        ];
        part.rightAudio = [.. part.rightAudio[..10], .. Spoken(part.txts)];
        part.dragItems = [.. words.Select(w => new Card { _identifier = w })];
        part.dragItemList = cards;
        // The cards are children of this group, not of books. Both groups stand at BooksAt with no
        // shift of their own, so a card has the same place on the page in either.
        part.dragPanel = Later(Group("books that wait", 0, BooksAt, 0, 0, cards));
        // The pictures come first and the groups for the books after them, so that the books lie
        // in front of whatever sentence is open.
        return On(Place.Library, Scene(part, [.. part.img, part.dragPanel, books]));
    }

    // A cake stands behind the cake book.
    public Node V4()
    {
        // Two boards, three books at each end, and a free middle from -470 to 470 for what is
        // passed in. Tall books are 480 high at 80 and short ones 420 high at 50, so both end at
        // -160, on the lower board. The row beneath begins at -225, the board's lower edge, or 16
        // or 32 under that. Callers pass Panda first and then the board once more, which hides the
        // part of Panda that hangs below it.
        static Node Shelf(params IEnumerable<IPiece?> between) => AsOne(
        [
            Plank(0, -190, 2000, 70, "#C98E5C"), Plank(0, 500, 2000, 70, "#C98E5C"),
            .. new[] { -860, -700, -540, 540, 700, 860 }.Select((x, i) => Box(x, 80 - i % 2 * 30, 140, 480 - i % 2 * 60, 14, new Color[] { "#F2647A", "#3D9BFF", "#FFC93C", "#57C568", "#9B6BD6", "#FF8A3D" }[i])), .. between,
            // One row lower there are others.
            .. SideBySide(13, 152).Select((x, i) => Box(x, -420 - i % 3 * 16, 144, 390, 14, new Color[] { "#57C568", "#F2647A", "#9B6BD6", "#3D9BFF", "#FFC93C" }[i % 5])),
        ]);
        // The view without a line comes first, and the eight tuples after it are the talk, Panda
        // and Owl by turns. A mood may follow the speaker's name, as in "owl shy". It doesn't
        // touch the friend drawn in the view, who gets a mood from the pose or from Feels, so the
        // two have to be kept in tune by hand.
        return TalkInPictures(
            View(Place.Library, Mood.Evening, 1.5f, 0, 40, Owl(-330, Pose.Eat, 1.25f, holds: "🍰"), Panda(330, Pose.Eat, 1.25f, holds: "🍰")),
            ("panda shy", "Do you have a book about cakes?", View(Place.Library, 1.7f, 200, 40, Panda(-330, Pose.Ask, 1.5f, -520), Owl(500, Pose.Read, 1.2f))),
            ("owl", "Yes. It's up there, near the lamp.", View(Place.Library, 1.8f, -200, -260, Owl(-330, Pose.PointUp, 1.5f, -620).FacingRight(), Bookshelf(330, 700, -500), AsOne(Box(255, 290, 130, 180, 12, "#E5484D"), Pic("🍰", 255, 290, 110)), Pic("lamp", 410, 330, 310))),
            ("panda", "I can't see it! … Oh, here!", View(Place.Library, 1.5f, 300, Bookshelf(520, 940, -460), Bookshelf(780, 940, -460), Pic("🪜", 100, -20, 960).Floating(), Panda(100, Pose.Climb, 1.05f, -310), Owl(-560, Pose.Push, 1).FacingRight().AtIt())),
            ("owl happy", "Well? Is it good?", View(Place.Library, 2.2f, -300, 40, Owl(0, Pose.Listen, 1.9f, -720))),
            ("panda", "Mmm. It's a little dry.", View(Place.Library, 2, 0, 40, Shelf(Panda(0, Pose.Eat, 1.3f, -560, "🍰").Feels(Feeling.Yummy), Plank(0, -190, 2000, 70, "#C98E5C")))),
            ("owl surprised", "Panda! You mustn't eat the book!", View(Place.Library, 2.4f, 200, 40, Owl(0, Pose.Head, 2.1f, -800).Feels(Feeling.Surprised))),
            ("panda", "I'm not! There's a real cake behind it.",
                View(Place.Library, 2, -200, 40,
                    Shelf(Pic("🎂", 160, 90, 520), Box(-260, 60, 330, 470, 18, "#E5484D").Moves(-480, 60, .2f, .5f), Panda(-230, Pose.Point, 1.05f, -480).FacingRight(),
                        Plank(0, -190, 2000, 70, "#C98E5C")))),
            ("owl shy", "Oh. That's mine. Can I borrow a piece?", View(Place.Library, 1.6f, 300, Owl(-360, Pose.Beg, 1.35f, -470).Feels(Feeling.Shy), Panda(360, Pose.Hold, 1.35f, -470, "🍰"))));
    }

    /// <summary>
    /// Five pages with two things each. One is the reply for the first thing and Other for the
    /// second, so their order must follow Things. The names of the places differ over all five
    /// pages, and they have to, because an answer names its place without naming the page.
    /// </summary>
    public Node V5()
    {
        // Two things for each page, who or what gets them, and what comes of it.
        Node mouse = Mouse(-60, Pose.Explain, 1.6f, -450), tired = Friend("bear", 520, Pose.Beg, 1.2f, -440);
        (string Asked, Node Page, (string Card, Sprite Picture, string Place, float X, float Y, float Size, Node Does)[] Things, string One, string Other)[] pages =
        [
            ("The comic goes into the bag. What does Mouse need?", View(Place.Library, 1.5f, 200, mouse, Pic("🎒", 560, -160, 640).Floating()),
                [("library card", LibraryCard, "paw", -60, -150, 260, AsOne(Gone(mouse), Mouse(-60, Pose.Hold, 1.6f, -450))), ("comic", Comic, "bag", 560, -110, 300, Pic("💥", 700, 250, 300).Comes(.1f))],
                "Mouse has her card.", "Now she can take the comic home."),
            ("I want soup, and Snail wants to see the world!", View(Place.Kitchen, 1.5f, -200, 40,
                Panda(-230, Pose.Stand, 1.25f, -440), Friend("snail", 480, size: 1.9f, y: -440)),
                [("cookbook", Cookbook, "Panda", -230, -190, 280, Pic("🍲", 110, -310, 300).Comes(.2f)), ("atlas", Atlas, "Snail", 480, -230, 300, Pic("✈️", 700, 200, 260).Moves(330, 400, .1f, 1))],
                "The cookbook says, \"More carrots!\"", "And the atlas is travelling with Snail."),
            ("\"Shh!\" belongs on the door. And where does the clock go?", View(Place.Library, 1.6f, 300, Near("door", -330, -30, 900), Bookshelf(420, 500, -420), Owl(780, Pose.Hush, 1.1f)),
                [("quiet sign", QuietSign, "door", -330, 130, 300, Friend("bear", 70, Pose.Hush, 1.05f).Comes(.1f)), ("clock", "clock 3:00", "shelf", 420, 235, 310, Says("Tick", 660, 420, 250))],
                "The door says, \"You must whisper here.\"", "The clock goes \"Tick\", but very softly."),
            ("Owl can't see! She needs her glasses, and tea on the table.", View(Place.Library, 2, 0, 40, Owl(-160, Pose.Stand, 1.9f, -760).Feels(Feeling.Friendly), Table(600, -440, 620, 300)),
                [("glasses", "round glasses", "nose", -57, -15, 380, Mouse(290, Pose.Wave, .8f, -400).Comes(.1f)), ("tea", "tea", "desk", 600, -20, 300, AsOne(new[] { 550, 632 }.Select(x => AsOne(Oval(x, 95, 76, 92, Color.White), Oval(x - 12, 100, 36, 46, "#2E3445")))))],
                "Owl can see again.", "And her tea can see her."),
            ("Bear is tired. He gets the moon book. And Fox likes dragons!", View(Place.Library, Mood.Evening, 1.5f, -200, 40, Friend("fox", -230, Pose.Beg, 1.35f, -440), tired),
                [("dragon book", DragonBook, "fox", -230, -150, 300, Friend("🐉", 140, Pose.Cheer, .6f, -440).Comes(.1f)), ("sleeping book", MoonBook, "bear", 520, -275, 290, AsOne(Gone(tired), Friend("bear", 520, Pose.SitOnTheGround, 1.3f, -440).Feels(Feeling.Asleep), Pic("💤", 300, 250, 220)))],
                "Fox is reading about a dragon. Oh, it's hot!", "Bear has read one word, and he's asleep."),
        ];
        // A card is 300 square however large its thing becomes in the picture (260 to 380). The
        // cards wait at x = -780, well to the left of the places, of which the nearest is the door
        // at -330.
        const float size = 300, trolley = -780;
        // The replies run One, Other, One, Other, so reply 2 * page + i belongs to thing i of that
        // page. The problems below are made in the same order, and the pairs hold only while both
        // are.
        var part = new C6_L22_V5
        {
            asks = [.. pages.Select(p => p.Asked)],
            dragMode = ITemDragDropMode.SlotMultiItem,
            rightText = [.. pages.SelectMany(p => new[] { p.One, p.Other })],
        };
        // Spoken works from rightText, so this has to wait until the initializer above has set it.
        part.rightAudio = Spoken(part.rightText);
        // Card and place are joined by a comma without a space, as in "comic,bag". The same two
        // names become the identifiers of card and slot below, so a name with a comma of its own
        // would blur the pair.
        part.problems = [.. pages.SelectMany(p => p.Things).Select(t => new Question { _answer = $"{t.Card},{t.Place}" })];
        // The lambda draws a page and also adds to the part's lists, so it must run just once for
        // each page; a second pass over this Select would double the slots and cards. The lists
        // are full only after Group has gone through it, and so Scene comes last.
        var panel = Named("panel", Group("", 0, 0, World.Width, World.Height, pages.Select((page, p) =>
        {
            // The first page is there from the start. The others are built now as well, so their
            // slots and cards are known, but Later holds them back.
            var view = (p == 0 ? page.Page : Later(page.Page));
            // The one for the second place lies first.
            foreach (var (i, thing) in page.Things.Index())
            {
                // What marks the place until its card arrives: a see-through box of .8 of the
                // thing's size (208 for the library card's 260) and a sparkle that wobbles. The
                // picture below has Instead with this node, so the mark goes when the thing is
                // there.
                var free = Group("free", 0, 0, thing.Size, thing.Size, Box(0, 0, thing.Size * .8f, thing.Size * .8f, 40, "#FFFFFF8C"), Pic("✨", 0, 0, 150).Wobbles(12, .3f).Wobbles(12, 1.6f));
                // The place stays 300 by 300 even for the glasses, whose picture is 380. The
                // picture inside bears the card's name, waits under Later, and brings what comes
                // of it through ComesAlive.
                var place = Group(thing.Place,
                    thing.X, thing.Y, 300, 300,
                    new Shape { Color = Color.Clear },
                    free,
                    Later(thing.Card, Pic(thing.Picture, 0, 0, thing.Size, new Springy(), new Instead { of = free }, new ComesAlive { Does = Later(thing.Does) })));
                var card = DragCard(thing.Card, size, size, thing.Picture);
                // Four lists grow together here, one entry each for a thing, so index n means the
                // same thing in all four and in problems. The tea, second on the fourth page, is n
                // = 3 * 2 + 1 = 7.
                part.slotItems = [.. part.slotItems, new Card { _identifier = thing.Place }];
                part.slotItemList = [.. part.slotItemList, place];
                part.dragItems = [.. part.dragItems, new Card { _identifier = thing.Card, _sprite = thing.Picture }];
                part.dragItemList = [.. part.dragItemList, card];
                // ComesAlive above only points at thing.Does; it has to be a child of the view as
                // well, or there would be nothing to see. It goes in before place and card and
                // therefore lies behind them.
                view.With(thing.Does, place, Home(card, trolley, i == 0 ? -230 : 100));
            }
            return view;
        })));
        return Scene(part, panel);
    }
}
