/*
 * Supplies one lesson with its cover, places, hosts, words and phrases, and tells its story about
 * Bear's new hair. The properties build their arrays anew at each read. Paint registers pictures
 * under names when the module is loaded, so that drawing code can ask for them by name later. V5
 * builds the story page by page: Salon sets the scene, Bear places the figure, and hair, beard and
 * moustache are wrapped round that figure one after the other.
 */
namespace Kestova.Camps;

/// <summary>Whatever Fox draws with his magic chalk comes true: first of all Uncle's red nose.</summary>
public sealed partial class C5_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("She has curly hair", "👩‍🦱");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.LivingRoom,
        Place.Street,
        Place.Classroom,
        Place.Shop,
        Place.Theatre,
        Place.Park,
        Place.Park,
    ];

    public override string[] Hosts => ["fox", "mei", "jun", "owl"];

    /// <summary>
    /// Each of these is one picture made of several joined characters, so copy it whole. Blond has
    /// no hair sign of its own to join on, which is why it is built from a different base and a
    /// female sign.
    /// </summary>
    const string CurlyHair = "👩🏻‍🦱", RedHair = "👩🏻‍🦰", BlondHair = "👱🏻‍♀️", WhiteHair = "👩🏻‍🦳";

    public override Word[] Words =>
    [
        new("curly hair", CurlyHair, "The wind can't comb her curly hair.", "Who has lots of little black curls?"),
        new("red hair", RedHair, "Her red hair shines like autumn leaves.", "Who has hair like a fox?"),
        new("blond hair", BlondHair, "Her blond hair is yellow, like corn.", "Whose hair is like the sun?"),
        new("white hair", WhiteHair, "Her white hair is soft, like snow.", "Whose hair looks like a cloud?"),
        new("beard", "🧔🏻‍♂️", "His beard keeps his chin warm.", "Who doesn't need a scarf for his chin?"),
        new("moustache", "moustache", "Oh! His moustache likes soup, too.", "Who has a little brush under his nose?"),
    ];

    public override Phrase[] Phrases => ["He has a beard.", "Who has red hair?"];

    public override Phrase[] Tale => ["Fox draws Uncle on the board, with glasses, a beard and a clown's nose.", "Then Uncle comes in and laughs."];

    [ModuleInitializer]
    internal static void Paint()
    {
        PaintClown();
        Sprite.Paint("magic chalk", () => [Box(0, 0, 120, 430, 40, "#FFF6D6", "#FFC93C").Turned(-30), Pic("✨", 120, 200, 230), Pic("✨", -150, -120, 150)]);
        // A path counts y downwards and At counts it upwards. So the orange stroke ends at -160 +
        // 260 = 100 and -120 + 190 = 70, and the white one, from (92, 20) to (98, 130), covers
        // that end as the tip.
        Sprite.Paint("fox's tail", () =>
        [
            Stroke("M 0 0 C 160 60 330 0 260 -190", 150, "#F58A3C", "#DE6A22").At(-160, -120),
            Stroke("M 0 0 C 20 -40 20 -70 6 -110", 130, Color.White, "#F1E4DC").At(92, 20),
        ]);
        // People's hair for any head: "lent/curly woman/#E0703A".
        Sprite.Paint("lent", 512, (canvas, look) =>
        {
            Color colour = look[1];
            const float gray = 130;
            // Each channel is multiplied by its share of the colour, and alpha stays as it is.
            // With #E0703A (224, 112, 58) a grey of 130 becomes exactly that colour, darker greys
            // become darker shades, and white has its red cut off at 255. The division needs gray
            // as a float.
            using var dye = SKColorFilter.CreateColorMatrix([colour.R / gray, 0, 0, 0, 0, 0, colour.G / gray, 0, 0, 0, 0, 0, colour.B / gray, 0, 0, 0, 0, 0, 1, 0]);
            using var ink = new SKPaint { ColorFilter = dye };
            ((Sprite)$"hair of a {look[0]}").Paint(canvas, new(0, 0, 512, 512), ink);
        });
    }

    // Bear gets more hair than he wants.
    static Node Salon(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Shop, zoom, x, 60, with);

    static Node Bear(float x, Pose pose, float size = 1.4f, float y = -450) => Friend("bear", x, pose, size, y);

    /// <summary>
    /// Whatever Bear has been given must be wrapped round him again on each later page. The mirror
    /// page builds him twice, at .85 and at 1.4, and both need the same hair, beard and moustache.
    /// </summary>
    public Node V5() => PictureForEachLine.Story(
        [("bear", "Fox, can you give me curly hair?", Salon(1.4f, 0, Bear(-360, Pose.Ask).FacingRight(), Fox(430, Pose.Hold, 1.3f)))],
        [("fox", "Of course! Close your eyes. One, two, three …", Salon(1.6f, -200, Bear(300, Pose.Eyes, 1.5f, -500).Feels(Feeling.Asleep), Fox(-330, Pose.Point, 1.35f, -460).FacingRight().Feels(Feeling.Effort))),
            ("bear", "Wow! I have curly hair!", Salon(1.9f, 100, Curly(Bear(0, Pose.Cheer, 1.6f, -640), Brown).Feels(Feeling.Happy)))],
        [("bear", "But I want red hair, like you.", Salon(1.4f, 100, Curly(Bear(-330, Pose.Beg), Brown).FacingRight(), Fox(430, Pose.Hold, 1.3f))),
            ("fox", "Here you are! And a beard. And a moustache!",
                Salon(1.5f, -100, Fox(-560, Pose.Point, 1.25f).FacingRight().Feels(Feeling.Laughs), WithMoustache(Bearded(Curly(Bear(260, Pose.Shrug, 1.5f, -500), Red), Red)).Feels(Feeling.Surprised)))],
        [("bear", "Help! Who is that in the mirror?", Salon(1.7f, 200, Pic("🪞", 330, 40, 1000), WithMoustache(Bearded(Curly(Friend("bear", 330, Pose.Mouth, .85f, -280), Red), Red)).Feels(Feeling.Scared).Meant(),
            WithMoustache(Bearded(Curly(Bear(-430, Pose.Mouth, 1.4f, -460), Red), Red)).FacingRight().Feels(Feeling.Scared)))],
        [("lion", "Hello, brother!", Salon(1.4f, 0, WithMoustache(Bearded(Curly(Bear(-400, Pose.Shrug), Red), Red)).FacingRight().Feels(Feeling.Surprised), Friend("🦁", 400, Pose.Cheer, 1.4f, -450)))]);
}
