/*
 * Describes a lesson about a photo album and draws the photos in it. Photo lays a white card
 * around Inside, which paints sky and ground, and Seen supplies whoever is in the picture, as it
 * began or as it went on. Paint registers still pictures of these under names when the module
 * loads, and the words, phrases and scenes ask for them by the same names. V7 hangs the moving
 * photos on museum walls, three to a page, and lets somebody step out of the right one.
 */
namespace Kestova.Camps;

/// <summary>Pip and Fox look at their photos. One is only black.</summary>
public sealed partial class C2_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My photo album", "📷");

    /// <summary>
    /// The order counts: the seventh place is the Museum, where V7 plays, and the third is the
    /// Park, where V3 does.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Beach,
        Place.Park,
        Place.CampSite,
        Place.Library,
        Place.Bathroom,
        Place.Museum,
        Place.Garden,
    ];

    /// <summary>
    /// Eight names for eight places, so whoever adds a place adds a host too. Pip stands here four
    /// times rather than being left out.
    /// </summary>
    public override string[] Hosts => ["pip", "mei", "fox", "pip", "pip", "owl", "panda", "pip"];

    /// <summary>
    /// The pictures are names that Paint has to register: cat and me must stay in the list of
    /// photos, and the album and the hat have constants of their own.
    /// </summary>
    public override Word[] Words =>
    [
        new("photo", Snapshot("cat"), "I have a photo of my cat."),
        new("album", RedAlbum, "The photos are in my album.", "Where do I put my photos?"),
        new("me", Snapshot("me"), "Look! This is me.", "<by=mei>I have a pink dress. Tap me!"),
        new("favourite", FavouriteHat, "I love it! It's my favourite hat.", "Where is Panda's favourite hat?"),
    ];

    /// <summary>
    /// The picture of a phrase is given by its name as a string, so the name is taken back out of
    /// the sprite.
    /// </summary>
    public override Phrase[] Phrases => ["This is me.", ("I have a photo of Panda.", Snapshot("panda").Name!), "It's my favourite hat."];

    /// <summary>
    /// Paint registers under these names and others look them up, so a constant keeps both sides
    /// the same. AsAClown, for one, finds its face by Clown.
    /// </summary>
    const string RedAlbum = "red album", FavouriteHat = "favourite hat", WithPets = "mei with her pets", Clown = "clown with a big nose";

    /// <summary>
    /// This makes only the name, such as "snapshot cat"; the string turns into a Sprite by itself,
    /// and Paint supplies the picture for it.
    /// </summary>
    static Sprite Snapshot(string what) => $"snapshot {what}";

    /// <summary>
    /// The two states need two names: "in the photo train" and "in the photo train then".
    /// </summary>
    static Sprite InPhoto(string what, bool then = false) => $"in the photo {what}{(then ? " then" : "")}";

    /// <summary>
    /// A name used with Snapshot must be in this list, because Paint goes through it. Night is not
    /// here: V7 hangs it as a live photo, which needs no painted picture.
    /// </summary>
    static readonly string[] photos = ["train", "soup", "clown", "chess", "tree house", "panda", "boat", "snail", "me", "cat", "dance", "thumb"];

    /// <summary>
    /// The runtime calls this by itself when the module loads, before other code of the module uses
    /// the names. For that it must stay static, without parameters, and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Three pictures for each name, one snapshot and two states without the card, so twelve
        // names make 36.
        foreach (var what in photos)
        {
            // The group is 604 for a card of 600, which leaves 2 on each side so that its edge
            // isn't cut off.
            Sprite.Paint(Snapshot(what).Name, 512, () => Group("", 0, 0, 604, 604, Photo(what, 0, 0)));
            // Only who is in it, for a photo as large as the stage.
            foreach (var then in new[] { false, true }) Sprite.Paint(InPhoto(what, then).Name, 1024, () => Group("", 0, 0, 560, 560, Seen(what, then)));
        }
        // The pages are 270 wide around -145 and 145, so they run from 10 to 280 on either side
        // and 20 of the cover shows between them as a spine.
        Sprite.Paint(RedAlbum, 512, () => Group("", 0, 0, 620, 620,
            Box(0, 0, 610, 450, 40, "#E0506F", "#B93358"),
            Box(-145, 0, 270, 390, 18, "#FFF6E0"),
            Box(145, 0, 270, 390, 18, "#FFF6E0"),
            Photo("cat", -145, 10, 235).Turned(5),
            Photo("soup", 145, 10, 235).Turned(-5)));
        Sprite.Paint(WithPets, 512, () => Group("", 0, 0, 560, 560,
            Friend("mei", 0, Pose.Cheer, 1.1f, -300).Feels(Feeling.Laughs),
            Pic("🐈", -165, -145, 320),
            Pic("🐕", 165, -145, 320)));
        // Face and nose become one picture, so AsAClown can lay them over a friend as a single
        // piece.
        Sprite.Paint(Clown, 512, () => Group("", 0, 0, 600, 600, Pic("🤡", 0, 0, 600), Pic("🔴", 0, 10, 170)));
        Sprite.Paint(FavouriteHat, () => [Pic("👒", 0, -30, 560), Pic("💛", 150, 150, 260)]);
    }

    /// <summary>A photo in which the friends move. Painted, it is how it began, or what happened <paramref name="then"/>.</summary>
    static Node Photo(string what, float x, float y, float size = 600, bool then = false)
    {
        // A photo is put together at 600 and then scaled as a whole, so Inside and Seen can use
        // the same coordinates at any size. At 235, as in the album, the scale is about .39.
        var photo = Group($"photo of {what}", x, y, 600, 600, Box(0, 0, 600, 600, 26, "#FFFDF6", "#F1E8D4").Shaded(8), Inside(what, Seen(what, then)));
        photo.Scale = new(size / 600);
        return photo;
    }

    /// <summary>
    /// Without anybody in seen, this is the empty view that Left shows. It sits 24 above the middle
    /// of the card, which leaves 26 of white at the top, 74 at the bottom and 22 at the sides.
    /// </summary>
    static Node Inside(string what, params Node[] seen)
    {
        // The casts in the first arm make the result a pair of colors; without them it would be a
        // pair of strings, which have no Lighter or Darker. Me and dance have no arm and get the
        // yellow of the last one.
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
            "night" => ("#1B2456", "#141A3E"),
            _ => ("#FFE08A", "#F2B64D"),
        };
        // Sky and ground reach a little past the view, 560 against 556, and the mask cuts them to
        // round corners. The sky of the thumb isn't lightened, so that it stays one flat black.
        // Whoever is seen comes last, in front of both.
        return Group("view", 0, 24, 556, 500,
        [
            new Mask { Radius = 16 },
            Box(0, 0, 560, 510, 0, sky, sky.Lighter(what == "thumb" ? 0 : .3f)),
            Box(0, -195, 560, 130, 0, ground, ground.Darker(.08f)),
            .. seen,
        ]);
    }

    /// <summary>
    /// With then, something has moved on: the train goes from 0 to -260, the boat from 0 to 230.
    /// Snail, me and night look the same either way. The thumb without then falls through to the
    /// last arm and gives nobody, which makes its photo black, and so does a misspelled name,
    /// without any error.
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
        "clown" => [Pic("🎈", -190, 120, 130), AsAClown(Friend("fox", 20, then ? Pose.Dance : Pose.Cheer, .72f, -250))],
        "chess" =>
        [
            Friend("fox", 130, Pose.Head, .62f, -240).Feels(then ? Feeling.Cries : Feeling.Sad),
            Pic("chessboard", -90, -130, 230),
            Pic("🐦", -110, then ? 90 : 10, 150).Bobs(0, 80, .4f, .2f).Bobs(0, 80, 1.1f, .2f).Bobs(0, 80, 1.8f, .2f),
        ],
        "tree house" => [Pic("tree house 6", -60, 10, 470), Pic("🐘", 165, then ? -40 : -110, 210)],
        "panda" => [Friend("panda", 0, Pose.PlayThePiano, .74f, -240).AtIt(), Pic("🎵", then ? 190 : -190, 130, 90)],
        "boat" => [Group("boat", then ? 230 : 0, -20, 0, 0, Pic("⛵", 0, 0, 390), Friend("mouse", -75, Pose.Wave, .5f, -125)).Wobbles(5, .3f, .4f)],
        "snail" => [Pic("🌻", 110, 10, 450), Friend("snail", 10, size: .72f, y: -225).Feels(Feeling.Asleep)],
        "me" => [Friend("mei", 0, Pose.Hold, 1.05f, -420).Feels(Feeling.Happy)],
        "cat" => [Pic("🧶", 170, -140, 130), Pic("🐈", -30, then ? 20 : -50, 360)],
        "dance" => [Pic("🎵", then ? -190 : 190, 130, 100), then ? Friend("fox", 60, Pose.Dance, .68f, -240).FacingRight() : Friend("fox", -60, Pose.Dance, .68f, -240)],
        "thumb" when then => [Thumb(0, -60, .62f, -8)],
        "night" => [Pic("🌙", 110, 90, 190), Pic("⭐", -150, 130, 80), Pic("⭐", -60, -20, 60), Pic("⭐", -200, -60, 60)],
        _ => [],
    };

    // Nobody knows him behind that face.
    static Node AsAClown(Node friend) => friend.Behind(Pic(Clown, 0, 0, 0), 0, 1.02f);

    /// <summary>Fox's own, as large as a camera sees it.</summary>
    static Node Thumb(float x, float y, float size, float turned) => Group("thumb", x, y, 0, 0,
        Cut("M -300 900 C -330 420 -330 -330 0 -330 C 330 -330 330 420 300 900 Z", 30, "#FFA45C", "#D9692A"),
        Cut("M -170 -20 C -190 -250 190 -250 170 -20 C 110 40 -110 40 -170 -20 Z", 16, "#FFE6D2", "#FFC9A0")).Sized(size).Turned(turned);

    // Whoever was in it has just gone.
    static Node Left(string what, float x, float y, float size) => Frame(x, y, size, Inside(what).At(0, 0).Sized(size / 556));

    public Node V7()
    {
        // Three photos hang on each wall.
        static Node Wall(Mood hour, float x, params IEnumerable<IPiece?> there) => View(Place.Museum, hour, 1.3f, x, 60, there);
        // The places -1, 0 and 1 stand for x at -600, 0 and 600. The place to tap is 560, exactly
        // the frame around a photo of 490, because Frame adds 70.
        static Node Hangs(string what, int place, params IEnumerable<IPiece?> found) => Spot(what, place * 600, 100, 560, 560, Framed(what, place * 600, 100, 490), found);
        static Node Gone(string what, int place) => Left(what, place * 600, 100, 490);
        // A page has one photo in each of the three places, and only the one named as its answer
        // gets something that happens when it is found. Gone must be given the same place as its
        // Hangs, or the empty frame would turn up elsewhere on the wall.
        return AskOnPages(Place.Museum, "mouse",
            new("I want the photo of the train.", "train", Wall(Mood.Day, 200, Hangs("cat", -1),
                Hangs("train", 0, Gone("train", 0), Group("train", 0, -170, 0, 0, Pic("🚂", 0, 0, 620), Friend("pip", 165, Pose.Cheer, .62f, 24).InAHole()).Moves(-150, -170, .2f, 1.4f).Wobbles(3, .2f).Wobbles(3, 1)), Hangs("boat", 1))),
            new("I'm playing the piano. Find my photo.", "panda", Wall(Mood.Evening, -100,
                Hangs("panda", -1, Framed("panda", -600, 100, 490, then: true).Wobbles(4, .1f).Wobbles(4, .8f), Friend("mouse", -250, Pose.Dance, 1, -430), Pic("🎶", -260, 330, 190).Comes(.2f)),
                Hangs("me", 0), Hangs("dance", 1))),
            new("<by=mei>This is me, Mei! Where am I?", "me", Wall(Mood.Day, 0, Hangs("soup", -1), Hangs("snail", 0),
                Hangs("me", 1, Gone("me", 1), Friend("mei", 530, Pose.Jump, 1.25f, -480).Feels(Feeling.Laughs)))),
            new("<by=mei>My cat is in my album, too. Find her!", "cat", Wall(Mood.Evening, 200, Hangs("boat", -1),
                Hangs("cat", 0, Gone("cat", 0), Friend("🐈", 0, Pose.Jump, 1.5f, -200).Moves(-120, -420, .1f, .5f).Does(Pose.Cheer, .6f)), Hangs("clown", 1))),
            new("Ha, ha! Where is Fox's thumb?", "thumb", Wall(Mood.Night, 0, Hangs("night", -1),
                // The frame can't hold it.
                Hangs("thumb", 0, Gone("thumb", 0), Thumb(0, -1100, 1.25f, -6).Moves(0, -120, .1f, .6f)), Hangs("panda", 1))));
    }
}
