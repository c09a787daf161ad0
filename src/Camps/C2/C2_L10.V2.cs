/*
 * Films the monkey on eleven pages, from no banana to ten. V2 takes the index of a line as the
 * number of its page, and the same index picks the light, the side, the telephone key and how many
 * bananas there are. Up to nine, WithBananas takes that many places from held; at ten, InTheHeap
 * starts from the same places and lets everything fall. Both ask for the banana by the name under
 * which it is painted here.
 */
namespace Kestova.Camps;

// From page to page the monkey has one banana more, and the day goes by.
public sealed partial class C2_L10
{
    const string Unpeeled = "unpeeled banana";

    // Where he puts each of them, counted from between his feet.
    static readonly (float X, float Y, float Angle)[] held =
        [(-180, 470, 0), (180, 470, 0), (-95, 35, 0), (95, 35, 0), (0, 335, 20), (0, 590, 30), (190, 215, -30), (-150, 320, 60), (0, 170, 20)];

    /// <summary>
    /// The runtime runs this before other code of the module is used, so the picture has its name
    /// before a page asks for it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheBanana() => Sprite.Paint(Unpeeled, 512, canvas =>
    {
        Drawn.Line(canvas, "M 112 104 L 92 52", "#A8792B", 34);
        Drawn.Fill(canvas, "M 84 100 Q 60 300 196 400 Q 312 480 462 424 Q 474 404 460 388 Q 350 384 268 304 Q 178 214 146 92 Z", "#FFE14A", "#F2A31E");
        Drawn.Line(canvas, "M 116 122 Q 132 290 250 372 Q 340 424 452 406", "#E9A21F", 9);
        Drawn.Line(canvas, "M 462 406 l 12 -3", "#7F5420", 30);
    });

    public Node V2()
    {
        string[] lines =
        [
            "Zero. No bananas!",
            "One. One banana!",
            "Two. One for each hand!",
            "Three. One for his foot!",
            "Four. Two hands, two feet!",
            "Five. One in his mouth!",
            "Six. One on his head!",
            "Seven. One on his tail!",
            "Eight. Don't move, Monkey!",
            "Nine. Oh, oh, oh!",
            "Ten. Boom! Oh no, Monkey!",
        ];
        return Film([.. lines.Select((line, i) =>
        {
            // They change places, and the parrot comes along.
            var side = i % 2 * 2 - 1;
            // For i = 7, side is 1: zoom 1.45, evening, the monkey at 420 and the key at -480. For
            // i = 8 they change sides and night begins.
            return (new[] { ("mei", line) }, View(new(Place.Jungle, i < 5 ? Mood.Day : i < 8 ? Mood.Evening : Mood.Night), 1.2f + i % 3 * .25f, side * 180, i % 3 * 50,
                (i < 10 ? WithBananas(i) : InTheHeap()).At(side * 420, -345),
                KeyOf(i).At(side * -480, 0),
                Friend("🦜", side * -370, i < 8 ? Pose.Stand : Pose.Cheer, .55f, 280).Looks(side * 8, -3)));
        })]);
    }

    // A key of the telephone, as large as the monkey.
    static Node KeyOf(int number) => Group("key", 0, 0, 0, 0,
        Box(0, -24, 560, 560, 120, "#E0A56C", "#B97B4B").Shaded(20),
        Box(0, 10, 560, 540, 120, "#FFF3DC", "#F7DDB4"),
        Text($"{number}", 340, 0, 70, 540, 400, Color.Blue, weight: 800),
        Text(Numbers.Word(number), 120, 0, -160, 520, 150, weight: 800));

    /// <summary>
    /// Good for 0 to 9, because held has nine places and Take gives no more than that. The banana
    /// with index count - 1 is the new one, so it alone comes late and pops; at zero there is none.
    /// </summary>
    static Node WithBananas(int count)
    {
        var monkey = Group("monkey", 0, 0, 0, 0,
            [
                Monkey(0, count == 0 ? Pose.Think : Pose.Cheer, 1, 0).Feels(count switch
                {
                    0 => Feeling.Sad,
                    < 5 => Feeling.Happy,
                    < 8 => Feeling.Surprised,
                    _ => Feeling.Scared,
                }),
                .. held.Take(count).Select((at, i) => i == count - 1 ? Banana(at).Comes(.5f).Sounds("fx:pop", .5f) : Banana(at)),
            ]).Sized(1.28f);
        // He sways harder as they grow: 3, 4, 5 with eight bananas and 3, 5, 6 with nine.
        return count < 8 ? monkey : monkey.Wobbles(3, .6f, .15f).Wobbles(count - 4, 1.2f, .15f).Wobbles(count - 3, 1.8f, .15f);

        static Node Banana((float X, float Y, float Angle) at) => Pic(Unpeeled, at.X, at.Y, 130).Turned(at.Angle);
    }

    /// <summary>
    /// Ten bananas start from nine places, so i % 9 sends the last one back to the first place.
    /// They end between -285 and 282 across, and 35 to 101 high, so that they lie in a heap and not
    /// in a row.
    /// </summary>
    static Node InTheHeap() => Group("monkey", 0, 0, 0, 0,
        [
            Monkey(0, Pose.Fall, 1, 0).Does(Pose.SitOnTheGround, .7f).Feels(Feeling.Surprised, .7f)
                .Feels(Feeling.Laughs, 2.4f).Sounds("fx:bounce", .7f),
            .. Enumerable.Range(0, 10).Select(i => Pic(Unpeeled, held[i % 9].X, held[i % 9].Y, 130)
                .Moves(i * 63 - 285, 35 + i * 3 % 4 * 22, .3f + i % 3 * .1f, .4f).Turns(i * 77 % 180 - 90, .3f, .5f)),
        ]).Sized(1.28f);
}
