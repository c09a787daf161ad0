/*
 * Paints a square picture for each feeling word, and one for "last night", and builds the white
 * card that shows such a picture with its word. PaintFaces hands each picture to Sprite.Paint
 * under the name that FaceOf makes, and Card asks for it by the same name, so a word on a card has
 * to be in PaintFaces' list. Face places a friend by the middle of the head and lets the body run
 * out below the frame.
 */
namespace Kestova.Camps;

// Each feeling has one picture in the whole lesson: a friend of its own, a colour, and something that tells why.
public sealed partial class C8_L02
{
    /// <summary>
    /// V3 sets its cards 310 apart, so a height of 308 leaves a gap of 2.
    /// </summary>
    const float CardWidth = 340, CardHeight = 308;

    /// <summary>
    /// PaintFaces has no arm for this one, so it gets the night sky of the last arm. Its ten
    /// characters just keep the larger letters in Card.
    /// </summary>
    const string LastNight = "last night";

    static string FaceOf(string word) => $"{word} face";

    static void PaintFaces()
    {
        foreach (var word in new[] { "nervous", "lonely", "proud", "confused", "calm", "tired", "hungry", "bored", "happy", "scared", LastNight })
            Sprite.Paint(FaceOf(word), () =>
            {
                // Places count from the middle of the square. The rabbit's head at y 25 with size
                // 1.1 puts the feet at 25 - 438 * 1.1 = -456.8, far below the lower edge at -300.
                var (paper, there) = word switch
                {
                    "nervous" => ((Color)"#FFD94D", new[] { Face("rabbit", -20, 25, 1.1f, Feeling.Scared, Pose.Mouth), Pic("💦", 225, 170, 170), Pic("💧", -235, 150, 130) }),
                    "lonely" => ((Color)"#7FA6E8", new[] { Pic("☁️", 0, 215, 560), Face("mouse", 0, -30, .85f, Feeling.Sad), Pic("💧", -225, 60, 110), Pic("💧", 225, 40, 110), Pic("💧", -205, -70, 90), Pic("💧", 215, -80, 90) }),
                    "proud" => ((Color)"#FF9A4A", new[] { Face("pip", -115, 70, 1.1f, Feeling.Proud), Pic("🥇", 150, 50, 380) }),
                    "confused" => ((Color)"#B79BFF", new[] { Face("fox", -90, 50, 1.15f, Feeling.Surprised), Pic("❓", 190, 90, 340) }),
                    "calm" => ((Color)"#8FDDA0", new[] { Face("owl", -105, 75, 1.15f, Feeling.Content), Pic("tea", 130, 10, 330) }),
                    "tired" => ((Color)"#3F4E9C", new[] { Face("bear", -80, 70, 1.15f, Feeling.Tired, Pose.Mouth), Pic("💤", 185, 110, 290) }),
                    "hungry" => ((Color)"#F0616A", new[] { Face("panda", -80, 70, 1.15f, Feeling.Hungry), Pic("🍴", 200, 70, 340) }),
                    "bored" => ((Color)"#B9C0CC", new[] { Face("jun", 0, 70, 1.2f, Feeling.Bored, Pose.Think) }),
                    "happy" => ((Color)"#FF9CC4", new[] { Face("mei", -70, 70, 1.1f, Feeling.Laughs, Pose.Cheer), Pic("🎈", 200, 90, 330) }),
                    "scared" => ((Color)"#5CCFD6", new[] { Face("zarir", -90, 60, 1.1f, Feeling.Scared, Pose.Ears), Pic("👻", 180, 70, 300) }),
                    _ => ((Color)"#24305E", new[] { Pic("🌙", 20, 90, 340), Pic("⭐", -200, 200, 120), Pic("⭐", 215, 190, 90), Pic("⭐", -190, 0, 90) }),
                };
                // The mask cuts off whatever reaches over the edge. The colour comes first, so
                // that it lies behind the figures.
                return [Group("face", 0, 0, 600, 600, new Mask { Radius = 70 }, Flat("colour", 0, 0, 600, 600, paper, 0), AsOne(there))];
            });
    }

    // Wherever the head's middle should be, and whoever it is.
    static Node Face(string who, float x, float y, float size, Feeling feels, Pose pose = Pose.Stand) => Friend(who, x, pose, size / Role.Of(who).Size, y - 438 * size).Feels(feels);

    // As large as three of them can be, one below the other. The word stands where nobody's face is.
    static IPiece[] Card(string word) =>
    [
        new Shape { Color = Color.White, Radius = 46, Shadow = 10 },
        Group("picture", 0, 0, CardWidth - 20, CardHeight - 20, new Mask { Radius = 36 }, Pic(FaceOf(word), 0, -6, CardWidth - 20), Box(0, 42 - CardHeight / 2, CardWidth, 80, 0, Color.White)),
        Text(word, word.Length > 10 ? 46 : 54, 0, 44 - CardHeight / 2, CardWidth - 24, weight: 800),
    ];
}
