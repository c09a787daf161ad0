/*
 * Holds a lesson about a photo album: its cover, places, hosts and words, the pictures it paints,
 * and eight scenes, V1 to V8. Paint runs when the assembly is loaded and registers sprites under
 * names that the scenes later ask for as plain strings, so both sides must build a name in the
 * same way. A photo is made in layers: Seen gives its content, View adds sky, ground and mask, and
 * Photo lays that on paper and scales it. The flag then runs through these layers and picks the
 * beginning or the end of what happens. Stories use the live nodes, while most of the quizzes show
 * the painted sprites.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip and Fox look at their photos. One is only black.</summary>
public sealed class C2_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My photo album", "📷");

    /// <summary>
    /// Eight entries, as many as in Hosts and as there are scenes from V1 to V8. Order counts, so a
    /// scene that is put in or moved needs the same change in both lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Bedroom,
        Place.LivingRoom,
        Place.Garden,
        Place.Library,
        Place.Classroom,
        Place.Museum,
        Place.Party,
    ];

    public override string[] Hosts => ["pip", "mei", "fox", "pip", "fox", "owl", "panda", "pip"];

    /// <summary>
    /// Each name is used both to paint the sprite and to show it. One constant for the two keeps
    /// them from drifting apart.
    /// </summary>
    const string RedAlbum = "red album", FavouriteHat = "favourite hat";

    /// <summary>
    /// The order of these words is also the order of the four pages in V2, which are matched to
    /// them by position.
    /// </summary>
    static readonly Word[] words =
    [
        new("photo", Snapshot("cat"), "I have a photo of my cat.", "Where is the photo?"),
        new("album", RedAlbum, "The photos are in my album.", "Where do I put my photos?"),
        new("me", Snapshot("me"), "Look! This is me.", "Who am I? Tap me!"),
        new("favourite", FavouriteHat, "I love it! It's my favourite hat.", "I love it so much! What is it?"),
    ];

    /// <summary>
    /// The text turns into a Sprite that is known by its name, so "tree house" gives "snapshot tree
    /// house". Callers get the second state by adding " then" to what they pass, and Paint
    /// registers it under that same name.
    /// </summary>
    static Sprite Snapshot(string what) => $"snapshot {what}";

    /// <summary>
    /// Order matters here: the first eight become the cards of V3, and the last four are used
    /// elsewhere. A new name also needs a case in Seen, or its photo shows only sky and ground.
    /// </summary>
    static readonly string[] photos = ["train", "soup", "clown", "chess", "tree house", "panda", "boat", "snail", "me", "cat", "dance", "thumb"];

    /// <summary>
    /// The runtime calls this by itself before other code of the assembly is used, so no scene has
    /// to ask for it. A module initializer must be static, without parameters or result, and
    /// reachable from the whole assembly, which is why it is internal and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Four sprites are registered for each name: framed and snapshot, both at the beginning
        // and afterwards. Each lambda keeps the right name, because a foreach variable is new on
        // every pass.
        foreach (var what in photos)
        {
            // In a golden frame a photo needs no white one.
            Sprite.Paint($"framed {what}", 512, () => Group("", 0, 0, 530, 530, View(what, then: false).At(0, 0)));
            // View puts itself 24 above the middle to suit the paper; At(0, 0) brings it back to
            // the centre, since there is no paper here.
            Sprite.Paint($"framed {what} then", 512, () => Group("", 0, 0, 530, 530, View(what, then: true).At(0, 0)));
            // The paper is 600 wide, so a group of 604 leaves 2 free on each side.
            Sprite.Paint(Snapshot(what).Name, 512, () => Group("", 0, 0, 604, 604, Photo(what, 0, 0)));
            Sprite.Paint(Snapshot($"{what} then").Name, 512, () => Group("", 0, 0, 604, 604, Photo(what, 0, 0, then: true)));
        }
        // The album lies open with its cover below, then two leaves, then the photos. These are
        // built by Photo as nodes, so this picture does not depend on the snapshot sprites painted
        // above.
        Sprite.Paint(RedAlbum, 512, () => Group("", 0, 0, 620, 620,
            Box(0, 0, 610, 450, 40, "#E0506F", "#B93358"),
            Box(-145, 0, 270, 390, 18, "#FFF6E0"),
            Box(145, 0, 270, 390, 18, "#FFF6E0"),
            Photo("cat", -145, 10, 235).Turned(5),
            Photo("soup", 145, 10, 235).Turned(-5)));
        Sprite.Paint(FavouriteHat, () => [Pic("👒", 0, -30, 560), Pic("💛", 150, 150, 260)]);
    }

    /// <summary>A photo in which the friends move. Painted, it is how it began, or what happened <paramref name="then"/>.</summary>
    static Node Photo(string what, float x, float y, float size = 600, bool then = false)
    {
        // The photo is built at 600 by 600 whatever size is asked for, so the positions in View
        // and Seen need only one measure.
        var photo = Group($"photo of {what}", x, y, 600, 600, Box(0, 0, 600, 600, 26, "#FFFDF6", "#F1E8D4").Shaded(8), View(what, then));
        // Scaling the whole node shrinks paper and content together: size 480 gives .8, and the
        // default 600 gives 1.
        photo.Scale = new(size / 600);
        return photo;
    }

    /// <summary>
    /// Joins the background colours with the content from Seen. Here a photo has no paper yet, so
    /// Paint can use it for the framed sprites as well.
    /// </summary>
    static Node View(string what, bool then)
    {
        // The two casts in the first arm give the tuple its type, and the plain strings below are
        // converted to match. Without them both variables would be strings, and Lighter and Darker
        // could not be called. Of the names in photos, only me and dance reach the last arm.
        var (sky, ground) = what switch
        {
            "train" => ((Color)"#A9D4FF", (Color)"#FFFFFF"),
            "soup" => ("#FFE3B8", "#E0A56B"),
            "clown" => ("#FFC9DC", "#E887AC"),
            "tree house" or "chess" or "cat" => ("#BFE6FF", "#86CC6E"),
            "panda" => ("#E5D9FF", "#B59BE0"),
            "boat" => ("#CDEBFF", "#4FA8EE"),
            "snail" => ("#D9F5B8", "#7CC25F"),
            "thumb" => ("#15151F", "#15151F"),
            _ => ("#FFE08A", "#F2B64D"),
        };
        // On paper of 600 by 600 this leaves a border of 22 at the sides, 26 above and 74 below,
        // like an instant photo. The sky box is a little larger than the mask, so no gap shows at
        // the edge. For thumb, sky and ground share one colour, the sky is not made lighter and
        // Seen adds nothing, so the photo stays dark.
        return Group("view", 0, 24, 556, 500,
        [
            new Mask { Radius = 16 },
            Box(0, 0, 560, 510, 0, sky, sky.Lighter(what == "thumb" ? 0 : .3f)),
            Box(0, -195, 560, 130, 0, ground, ground.Darker(.08f)),
            .. Seen(what, then),
        ]);
    }

    /// <summary>
    /// Positions are measured from the middle of the view, and later nodes lie in front: the soup
    /// bowl hides Fox's lower part. The flag then moves something or changes a mood; the train, for
    /// one, goes from x 0 to -260. For snail, me and thumb it changes nothing. Unknown names, and
    /// thumb, give an empty list and not an error.
    /// </summary>
    static Node[] Seen(string what, bool then) => what switch
    {
        "train" =>
        [
            Pic("❄️", -190, 150, 70),
            Pic("❄️", 200, 110, 80),
            // It shakes.
            Group("train", then ? -260 : 0, -50, 0, 0, Pic("🚂", 0, 0, 370), Friend("pip", 95, Pose.Cheer, .36f, 15)).Wobbles(4, .3f)
                .Wobbles(4, 1.1f).Wobbles(4, 1.9f),
        ],
        "soup" =>
        [
            Friend("fox", 0, Pose.Eat, .82f, -235, "🥄").Feels(then ? Feeling.Yummy : Feeling.Hungry),
            // It runs down his chin.
            Oval(10, 35, 24, 44, "#FFB25C", "#E8762A").Comes(.8f).Moves(10, -20, .9f, 1.4f),
            Pic("soup", 0, -155, 280),
        ],
        "clown" => [Pic("🎈", -190, 120, 130), Clown(then)],
        "chess" =>
        [
            Friend("fox", 130, Pose.Head, .62f, -240).Feels(then ? Feeling.Cries : Feeling.Sad),
            Pic("chessboard", -90, -130, 230),
            Pic("🐦", -110, then ? 90 : 10, 150).Bobs(0, 80, .4f, .2f).Bobs(0, 80, 1.1f, .2f).Bobs(0, 80, 1.8f, .2f),
        ],
        "tree house" => [Pic(TreeHouse.Stages[6], -60, 10, 470), Pic("🐘", 165, then ? -40 : -110, 210)],
        "panda" => [Friend("panda", 0, Pose.PlayThePiano, .74f, -240).AtIt(), Pic("🎵", then ? 190 : -190, 130, 90)],
        "boat" => [Group("boat", then ? 230 : 0, -20, 0, 0, Pic("⛵", 0, 0, 390), Friend("mouse", -75, Pose.Wave, .5f, -125)).Wobbles(5, .3f, .4f)],
        "snail" => [Pic("🌻", 110, 10, 450), Friend("snail", -80, size: .72f, y: -225).Feels(Feeling.Asleep)],
        "me" => [Friend("mei", 0, Pose.Hold, 1.05f, -420).Feels(Feeling.Happy)],
        "cat" => [Pic("🧶", 170, -140, 130), Pic("🐈", -30, then ? 20 : -50, 360)],
        "dance" => [Pic("🎵", then ? -190 : 190, 130, 100), Friend("fox", then ? 60 : -60, then ? Pose.Jump : Pose.Dance, .68f, -240)],
        _ => [],
    };

    // Fox, behind a clown's face.
    static Node Clown(bool laughs)
    {
        // Only the pose depends on laughs. V8 uses this figure too, and gives it a new place and
        // size there.
        var fox = Friend("fox", 20, laughs ? Pose.Dance : Pose.Cheer, .72f, -250);
        // The face is a child of Fox, so it goes where he goes. Its place and size come from his
        // height: at a height of 400 it is 200 large and sits at y 80.
        fox.Add(Pic("🤡", 0, fox.Height * .2f, fox.Height * .5f));
        return fox;
    }

    /// <summary>
    /// The leaves come before the photos, so the photos lie on top. With leaves 530 wide at -280
    /// and 280, a fold of 30 stays free in the middle, and a photo of size 480 has 25 to spare on
    /// each side.
    /// </summary>
    static Node Album(params IEnumerable<Node> photos) => Panel("album", 0, 105, 1160, 640, "#E0506F",
        [Leaf(-280), Leaf(280), .. photos]);

    static Node Leaf(float x) => Box(x, 0, 530, 580, 24, "#FFF6E0");

    // The right one is stuck in a little later.
    static Node Album(string left, string right) => Album(
        Photo(left, -280, 0, 480),
        Group("later", 280, 0, 0, 0, Photo(right, 0, 0, 480)).Comes(2.6f).Sounds("fx:pop", 2.6f));

    /// <summary>
    /// Both stand beside the album, which reaches from x -580 to 580, so they do not cover its
    /// photos. Their size is fixed, and just pose and mood change from page to page.
    /// </summary>
    static Node[] Readers(Pose pip, Feeling pips, Pose fox, Feeling foxs) =>
    [
        Friend("pip", -790, pip, .8f).Feels(pips),
        Friend("fox", 800, fox, .8f).Feels(foxs),
    ];

    /// <summary>
    /// Six pages, each with its spoken lines and its picture. The timed steps hang together and
    /// must be moved together. On the thumb page the thumb starts towards the middle at 4.6 and
    /// needs .5; the black box appears at 5, just before it arrives, and both leave at 5.9. On the
    /// last page the friends jump and cheer at 6, and the white flash comes with its pop at 6.6 and
    /// is gone at 6.75.
    /// </summary>
    public Node V1() => Story(
        ([("pip proud", "This is our photo album, Fox!"), ("fox happy", "Oh, nice! Open it, Pip!")],
            Page(Place.LivingRoom,
                Friend("fox", 1150).Walks(470).Does(Pose.Clap, 2.6f),
                Friend("pip", -420, size: 1.2f, holds: RedAlbum).Bobs(0, 40, 1).Bobs(0, 40, 3))),
        ([("pip", "We are on the train. It's so cold!"), ("fox yummy", "And here is my soup. Yum!")],
            Page(Place.LivingRoom, [Album("train", "soup"), .. Readers(Pose.Point, Feeling.Happy, Pose.Think, Feeling.Yummy)])),
        ([("pip surprised", "Who is this? Is it a clown?"), ("fox laughs", "No, it's me! And this is my favourite bird.")],
            Page(Place.LivingRoom, [Album("clown", "chess"), .. Readers(Pose.Think, Feeling.Surprised, Pose.Point, Feeling.Laughs)])),
        ([("pip", "I have a photo of Panda. He plays the piano."), ("fox surprised", "Oh? This photo is all black!")],
            Page(Place.LivingRoom, [Album("panda", "thumb"), .. Readers(Pose.Dance, Feeling.Happy, Pose.Head, Feeling.Surprised)])),
        ([("pip", "What is it? Is it the night?"), ("fox laughs", "No … I know! It's my thumb!")],
            Page(Place.LivingRoom,
                Photo("thumb", -60, 110, 560),
                Friend("pip", -620, Pose.Think),
                Friend("fox", 560, Pose.Think).Does(Pose.PointUp, 3).Feels(Feeling.Laughs, 3),
                // He holds it before our eyes, and all is black.
                Pic("👍", 430, 60, 180).Comes(3).Moves(0, 60, 4.6f, .5f).Grows(9, 4.6f, .5f).Leaves(5.9f).Sounds("fx:whoosh", 4.6f),
                Box(0, 0, 1940, 1100, 0, "#15151F").Appears(5).Leaves(5.9f))),
        ([("pip laughs", "Ha, ha, ha! It's my favourite photo!"), ("fox happy", "Come here! A photo of all of us! One, two, three!")],
            Page(Place.Party,
                Friend("bear", 1200, Pose.Wave, .9f).Walks(-640).Does(Pose.Cheer, 6),
                Friend("panda", 1500, Pose.Wave, .9f).Walks(500).Does(Pose.Cheer, 6),
                Friend("pip", -280, Pose.Laugh).Does(Pose.Jump, 6),
                Friend("fox", 110, Pose.Wave).Does(Pose.Cheer, 6),
                Friend("mouse", 1300, size: 1.1f).Walks(800).Does(Pose.Jump, 6),
                Big("📸", 0, 330, 230),
                Box(0, 0, 1940, 1100, 0, Color.White).Appears(6.6f).Leaves(6.75f).Sounds("fx:pop", 6.6f))));

    /// <summary>
    /// The pages follow the order of words: photo, album, me, favourite. A word added there needs
    /// its page at the same position here.
    /// </summary>
    public Node V2() => TellAndAsk(words, Telling.Photos).ToldOn(
        Page(Place.Garden,
            Friend("🐈", 40, Pose.Cheer, 1.3f, -320),
            Pic("🧶", 300, -270, 150)),
        Page(Place.Bedroom,
            Pic(RedAlbum, 60, -130, 520),
            Pic(Snapshot("panda"), 500, 330, 200).Moves(130, -60, .1f, .8f).Turns(-380, .1f, .8f)),
        // She looks at herself.
        Page(Place.Bedroom,
            Oval(60, -100, 440, 490, "#D6F1FF", "#A9DCF5").Edged(30, "#FFC93C"),
            Pic(Doing("mei", Pose.TakeAPhoto), 60, -105, 390)),
        Page(Place.Bedroom,
            Pic("🧸", 60, -210, 290),
            Pic("👒", 60, 330, 260).Moves(60, -20, .1f, .5f),
            Pic("💛", 270, 30, 130).Comes(.7f)));

    /// <summary>
    /// Static fields are set from top to bottom, so this must stay below photos; above it, photos
    /// would still be null and the slice would throw. The range takes the first eight names, train
    /// to snail.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] album = [.. photos[..8].Select(what => (what, Snapshot(what)))];

    /// <summary>
    /// The eight questions ask for each album name once. For the tutorial, card 0 is the train and
    /// card 5 is Panda, which are also the answers to the first two questions. These numbers rest
    /// on the order of photos, so a change there must be followed here.
    /// </summary>
    public Node V3()
    {
        // The part is made before the scene, because the lambda below hands it to FindSeveral, and
        // its cards are read from it afterwards.
        var part = new C2_L24_V3 { isTutorial = true };
        var scene = StagedIn(Staging.Gallery, () => FindSeveral(part, [.. album.Select(a => (a.Name, (Sprite)$"framed {a.Name}"))],
            ("Where is the train?", "train"),
            ("And where is Panda?", "panda"),
            ("This is Fox. He has soup.", "soup"),
            ("Who sleeps under the sunflower?", "snail"),
            ("Find the photo of the boat.", "boat"),
            ("Who has a big red nose?", "clown"),
            ("The little bird plays chess.", "chess"),
            ("Our tree house! It's my favourite photo.", "tree house")));
        // The cards are read only now, after the scene has been built. A card's name is the
        // photo's name, so "framed train then" is the second state of the train card's picture.
        foreach (var card in part.cardTransList)
            card["right"].Add(new ShowsWhatHappened { Photo = card["face"]["Image"].Get<Picture>(), Then = $"framed {card.Name} then" });
        (part.firstObj, part.secondObj, part.cursorObj) = (part.cardTransList[0], part.cardTransList[5], scene.Add(Later(Finger())));
        return scene;
    }

    // The album lies open, and the photo fills its right page.
    public Node V4()
    {
        // True and false take turns, and the last text of each row tells what is right, also when
        // the sentence was true.
        var part = new C2_L24_V4();
        var scene = YesOrNo(part, [],
            (Snapshot("soup"), "Fox has soup.", true, "He loves his soup."),
            (Snapshot("panda"), "Panda plays the guitar.", false, "He plays the piano."),
            (Snapshot("snail"), "The snail sleeps under a sunflower.", true, "Good night, Snail!"),
            (Snapshot("train"), "It's hot on the train.", false, "It's cold. Look at the snow!"),
            (Snapshot("boat"), "Mouse has a boat.", true, "It's a little boat."),
            (Snapshot("thumb"), "This is a photo of the night.", false, "It's Fox's thumb!"));
        var common = scene["Common"];
        // The first child makes room for the open album, which is put in at the same index below.
        common[0].Destroy();
        // Only the left leaf gets pictures; the right one stays empty for the photo in question.
        // Position and scale are set over those that Album gave.
        var open = Album(Pic(Snapshot("cat"), -280, 120, 290).Turned(8), Pic(Snapshot("me"), -340, -140, 270).Turned(-6), Pic("💛", -150, -150, 130));
        (open.Position, open.Scale) = (new(165, 145), new(.94f));
        // Index 0 puts the album behind what is already there, so it does not cover the rest.
        common.Add(open, 0);
        // The photos must meet the middle of the right leaf. It is at 280 in the album, so with
        // scale .94 and the album at 165 that makes 280 × .94 + 165, about 428. If the album is
        // moved or scaled, this number must be worked out again.
        foreach (var photo in part.questionTransList)
        {
            (photo.Position, photo.Scale) = (new(428, 145), new(1.2f));
            // Switching off the card's own shape leaves just the photo on the leaf. A card without
            // a Shape would throw here.
            photo.Get<Shape>()!.Enabled = false;
        }
        // The album now ends near x 710, so the button stands free to its right, at the same
        // height.
        part.repeatButton!.Node.Position = new(840, 145);
        return scene;
    }

    /// <summary>
    /// One row of pages feeds a whole question. The lists for sentences, photos and second states
    /// keep the row order and share an index, while the tiles are shuffled and found by the gap
    /// word.
    /// </summary>
    public Node V5()
    {
        (string Line, string Gap, Sprite Picture, string Photo)[] pages =
        [
            ("It's cold on the …", "train", "🚂", "train"),
            ("Fox likes his …", "soup", "soup", "soup"),
            ("Who is it? It's a …", "clown", "🤡", "clown"),
            ("The little bird plays …", "chess", "chessboard", "chess"),
            ("Our house is in a …", "tree", "🌳", "tree house"),
            ("Panda plays the …", "piano", "🎹", "panda"),
            ("Mouse has a little …", "boat", "⛵", "boat"),
            ("The snail is under the …", "sunflower", "🌻", "snail"),
            ("This is a photo of my …", "cat", "🐈", "cat"),
            ("It moves! Who dances? It's …", "Fox", "🦊", "dance"),
        ];
        // Slot i shows pages[order[i]], so the row of tiles begins with tree, cat and soup. Each
        // index must appear once, or an answer is missing from the row.
        int[] order = [4, 8, 1, 6, 3, 9, 0, 7, 2, 5];
        // The photo begins with page 0, the train. The two animation frames belong to the dance
        // page, so they are kept stopped and do not start by themselves.
        var photo = Pic(Snapshot(pages[0].Photo), -558, 160, 430,
            new AnimateSpriteList { isAuto = false, isStop = true, anim_interval = .35f, charSprites = [Snapshot("dance"), Snapshot("dance then")] });
        var (line, gap) = (Text("", 74, -40, 95, 1000, 150, weight: 800), Text("", 84, 0, 0, 460, 140, Color.Orange, weight: 800));
        // The ten tiles run from x -774 to 774 in steps of 172. Each is 160 wide, which leaves 12
        // between them; an eleventh tile would need new numbers. The labels are taken from nodes
        // made above, so those must come first.
        var part = new C2_L24_V5
        {
            questionImg = photo.Get<Picture>(),
            extraText = line.Get<Label>(),
            putText = gap.Get<Label>(),
            spriteList = [.. pages.Select(p => Snapshot(p.Photo))],
            thenList = [.. pages.Select(p => Snapshot($"{p.Photo} then"))],
            problems = [.. pages.Select(p => new Question
            {
                _questionText = p.Line,
                _questionAudio = Spoken(p.Line.Replace(" …", " what?")),
                _answer = p.Gap,
            })],
            items = [.. order.Select(i => new TapItem { _identifier = pages[i].Gap, sprites = [pages[i].Picture] })],
            itemObjs = [.. order.Select((page, i) => ItemNode(pages[page].Gap, 160, 170, -774 + i * 172, -240))],
        };
        var sentence = Panel("sentence", 330, 160, 1130, 440, "#FFF6E0",
            line,
            Group("gap", 0, -90, 500, 150, new Shape { Color = "#E4F1FF", Radius = 40, Touchable = false }, gap));
        // The white leaf is at -588 inside a panel at 30, so its middle is at -558, just where the
        // photo stands. Moving the panel means moving the photo as well, since it is a child of
        // the scene and not of the panel.
        return On(Place.Library, Scene(part,
        [
            // It is the album, with a sentence to each photo.
            Panel("album", 30, 160, 1820, 500, "#E0506F", Box(-588, 0, 560, 440, 24, "#FFF6E0")),
            photo,
            sentence,
            .. part.itemObjs,
        ]));
    }

    /// <summary>
    /// The spoken lines begin with "Spell", "Now spell" and "And spell", so they only sound right
    /// in this order.
    /// </summary>
    public Node V6() => SaveTheShip(
    [
        new("hat", "🎩", "", "Spell the word hat."),
        new("pet", "🐾", "", "Now spell the word pet."),
        new("sun", "☀️", "", "And spell the word sun."),
    ]);

    // They hang among the museum's old pictures, and each has a visitor.
    public Node V7()
    {
        // The frame stands out 22 on each side of the photo. Thumb has no second state of its own
        // in Seen, so a thumb is laid over the dark photo here; in other cases the last child is
        // null.
        static Node Framed(string what, float x, float y, float size, bool then = false) => Group("frame", x, y, 0, 0,
            Box(0, 0, size + 44, size + 44, 24, "#F2B53A", "#C98A1E"),
            Photo(what, 0, 0, size, then),
            then && what == "thumb" ? Pic("👍", 0, 10, size * .8f).Comes(.2f) : null);
        // The picture is built twice, as it hangs and as it is when found, with the second state
        // and a wobble. The area given to Playing is 30 larger than the photo, which is a little
        // less than the frame.
        static Node Hangs(string what, float x, float y, float size) =>
            Playing(what, x, y, size + 30, size + 30, Framed(what, x, y, size), Framed(what, x, y, size, then: true).Wobbles(6, .1f).Wobbles(4, .8f));
        // The names given to Hangs must match the answers below. Pictures, questions and visitors
        // are listed from left to right in the same order.
        return new CardQuizPart().LooksFor(Place.Museum, [],
            [
                Hangs("train", -730, 130, 300),
                Hangs("panda", -350, 230, 330),
                Hangs("me", 20, 90, 290),
                Hangs("cat", 380, 230, 330),
                Hangs("thumb", 760, 80, 290),
            ],
            ("I want the photo of the train.", "train"),
            ("Who plays the piano? Find his photo.", "panda"),
            ("This is me, Mei! Where am I?", "me"),
            ("My cat is in my album, too. Find her!", "cat"),
            ("Ha, ha! Where is Fox's thumb?", "thumb"))
            .With(
                Friend("pip", -600, Pose.Eyes, .5f).Looks(-5, -8),
                Friend("owl", -240, Pose.Think, .55f).Looks(-4, -8),
                Friend("jun", 130, Pose.PointUp, .5f).Looks(-5, -8),
                Friend("mouse", 470, Pose.Clap, .62f).Looks(-4, -8),
                Friend("fox", 660, Pose.Shoulders, .5f).Feels(Feeling.Shy));
    }

    // All who are in the album play in the garden, and the child takes the photos.
    public Node V8()
    {
        static Node House() => Pic(TreeHouse.Stages[6], 690, 105, 620);
        // Inside this method the name Album means this small closed picture and hides the two
        // Album methods of the class.
        static Node Album() => Pic(RedAlbum, 250, -275, 200);
        // The place is a parameter because the train waits at -190, but once found it starts at
        // -290 and rolls to -130.
        static Node Train(float x) => Group("train", x, 270, 0, 0, Pic("🚂", 0, 0, 240), Pic("❄️", 130, 90, 80), Pic("❄️", 10, 130, 60));
        static Node Boat() => Group("boat", 830, -235, 0, 0, Pic("⛵", 0, 0, 270), Friend("mouse", -50, Pose.Wave, .36f, -90));
        static Node Snail() => Friend("snail", -420, size: .44f).Feels(Feeling.Asleep);
        // Clown places Fox for the inside of a photo, so he is moved to the ground and made
        // smaller for the garden.
        static Node Fox(bool laughs) => Clown(laughs).At(440, Ground).Sized(.85f);
        static Node Chess() => Pic("chessboard", 300, 60, 190);
        // Nine spots serve ten questions, as Panda is asked for first and last. Each answer must
        // equal the name of a Snapped spot. A thing that stays still is listed apart from the one
        // that moves, so the bird can hop while the chessboard rests. Snapped puts its border and
        // flash after the found nodes, so that they lie in front.
        return Closing(new CardQuizPart().LooksFor(Place.Garden,
            [
                Group("scenery", 0, 0, 0, 0,
                    // A train goes over the hill.
                    Oval(-130, -230, 1150, 820, "#9BE07F", "#6DC05A"),
                    Box(-170, 170, 500, 14, 7, "#6E7A8C"),
                    Table(265, -170, 260, 150),
                    Oval(810, -335, 420, 110, "#8AD4F8", "#3F9FE6")),
                Host(Pose.Hold, "📷"),
            ],
            [
                Snapped("tree house", 690, 150, 360, 420, House(), House(), Pic("🐘", 610, -140, 230).Moves(610, 10, .1f, .4f)),
                Snapped("train", -190, 290, 330, 250, Train(-190), Train(-290).Moves(-130, 270, 0, 1.5f)),
                Snapped("chess", 260, 80, 230, 210,
                    AsOne(Chess(), Pic("🐦", 190, 40, 110)),
                    Chess(),
                    Pic("🐦", 190, 40, 110).Bobs(30, 90, .1f).Bobs(30, 90, .8f)),
                Snapped("snail", -395, -190, 215, 300,
                    AsOne(Pic("🌻", -345, -170, 340), Snail()),
                    Pic("🌻", -345, -170, 340),
                    Snail(),
                    Pic("💤", -450, -110, 90).Comes(.1f)),
                Snapped("panda", -130, -170, 290, 350,
                    Friend("panda", -130, Pose.PlayThePiano, .55f).AtIt(),
                    Friend("panda", -130, Pose.PlayThePiano, .55f).AtIt(),
                    Pic("🎵", -205, 20, 90).Moves(-240, 130, .1f, 1.2f)),
                Snapped("me", 100, -150, 230, 390, Friend("mei", 100, Pose.Stand, .62f), Friend("mei", 100, Pose.Wave, .62f).Feels(Feeling.Laughs)),
                Snapped("clown", 440, -170, 250, 350, Fox(false), Fox(true)),
                Snapped("album", 260, -275, 190, 150, Album(), Album().Wobbles(9, .1f)),
                Snapped("boat", 830, -235, 260, 260, Boat(), Boat().Wobbles(7, .1f)),
            ],
            ("Take a photo of Panda! He plays the piano.", "panda"),
            ("Choo, choo! There is snow on it.", "train"),
            ("Where do I put all my photos?", "album"),
            ("It's me, Mei! Take a photo of me!", "me"),
            ("A big red nose! Is it Fox?", "clown"),
            ("Mouse is on the water.", "boat"),
            ("Peep! I win! It's my favourite game.", "chess"),
            ("Sh! She sleeps under a big flower.", "snail"),
            ("How does Elephant get up there?", "tree house"),
            ("Listen! It's my favourite song.", "panda")), Grows.Cake)
            .Ends("pip", "One more photo! Smile, and blow!");
    }

    // A flash, and it is a photo.
    static Node Snapped(string name, float x, float y, float width, float height, Node waits, params Node[] found) =>
        Playing(name, x, y, width, height, waits,
    [
        .. found,
        Box(x, y, width + 40, height + 40, 20, Color.Clear).Edged(22, Color.White),
        Box(x, y, width, height, 0, Color.White).Leaves(.15f),
    ]);
}
