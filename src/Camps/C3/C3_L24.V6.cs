/*
 * Tells about five picnic things on pages, then asks for them one after another, to be dropped at
 * the friend who waits for them. The things array drives it: an entry's index picks its page, its
 * spoken lines, its seat, its slot and the number of the picture to be dragged. The intro has one
 * page more than there are things, so the asking starts at things.Length + 1. PaintPicnic must
 * have registered the cake picture before V6 names it.
 */
namespace Kestova.Camps;

// A picnic in the meadow. Whoever gets what he has waited for enjoys it at once.
public sealed partial class C3_L24
{
    /// <summary>
    /// The runtime runs a module initializer by itself, before other code of the module, so nobody
    /// has to call this and "strawberry cake" is known when V6 asks for it by name.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintPicnic() => Sprite.Paint("strawberry cake", 512, () => Group("", 0, 0, 500, 500,
        [Pic("🎂", 0, 0, 490), .. new[] { -150, -50, 50, 150 }.Select((x, i) => Pic("🍓", x, 55 - i % 3 * 22, 110)), Pic("🍓", -100, -120, 90), Pic("🍓", 0, -135, 90), Pic("🍓", 100, -120, 90)]));

    public Node V6()
    {
        (string Name, Sprite Picture, string Told, string Asked, Node Page, string Who, Pose Enjoys, Feeling Feels)[] things =
        [
            ("napkin", "napkin", "Everyone needs a napkin.", "First the napkin.",
                View(Place.Meadow, 1.4f, 200,
                    Friend("bear", -330, Pose.Cheer, 1.25f, -400).Feels(Feeling.Hungry),
                    Pic("napkin", -330, -80, 300),
                    // One is enough for all of her.
                    Friend("mouse", 400, Pose.Stand, 1.3f, -370).Feels(Feeling.Surprised).Looks(-8),
                    Pic("napkin", 400, -225, 350)),
                "mouse", Pose.Hold, Feeling.Happy),
            ("cake", "strawberry cake", "Here is a cake with strawberries.", "Now the cake. Where does it go?",
                View(Place.Meadow, 1.7f, -200,
                    Friend("bear", 560, Pose.Mouth, 1.2f, -400).Feels(Feeling.Hungry).Looks(-8, 4),
                    Pic("strawberry cake", -60, -60, 780),
                    Friend("🐁", -560, Pose.Run, .9f, -380).Moves(-760, -380, 1.2f, 1.6f),
                    Pic("🍓", -600, -130, 190).Moves(-800, -130, 1.2f, 1.6f)),
                "bear", Pose.Eat, Feeling.Chews),
            ("juice", "🧃", "The juice is cold.", "<by=pip>I'm thirsty! Bring the juice.",
                View(Place.Meadow, 1.5f, 300,
                    Friend("🐧", -540, Pose.Cheer, 1.2f, -390),
                    Pic("🧊", -170, -240, 300),
                    Pic("🧊", 330, -250, 280),
                    Pic("🧃", 80, 0, 680).Floating(),
                    Pic("❄️", 300, 330, 150),
                    Friend("pip", 640, Pose.Shoulders, 1.05f, -390).Feels(Feeling.Surprised).Trembles(.3f).Trembles(1.8f)),
                "pip", Pose.Drink, Feeling.Drinks),
            ("ice cream", "🍨", "And best of all: ice cream!", "Quick, the ice cream! The sun is hot!",
                View(Place.Meadow, Mood.Day, 1.8f,
                    Pic("🌞", 640, 330, 330),
                    Friend("fox", 0, Pose.Cheer, 1, -130).Feels(Feeling.Yummy).Floating().Bobs(0, 40, .5f).Bobs(0, 40, 1.4f),
                    Pic("🍨", 0, -110, 640),
                    Friend("rabbit", -560, Pose.Clap, 1.1f, -400).FacingRight().Feels(Feeling.Hungry)),
                "fox", Pose.Eat, Feeling.Yummy),
            ("guitar", "🎸", "<by=mei>We can sing together. I have my guitar.", "And now the guitar. Let's sing!",
                View(Place.Meadow, Mood.Evening, 1.5f, -300,
                    Friend("mei", 60, Pose.PlayTheGuitar, 1.3f, -420),
                    Friend("owl", -540, Pose.Sing, .95f, -330),
                    Friend("🐶", 600, Pose.Sing, 1, -370),
                    Pic("🎵", -270, 270, 150).Bobs(0, 40, .3f).Bobs(0, 40, 1.2f),
                    Pic("🎶", 400, 310, 170).Bobs(0, 40, .7f).Bobs(0, 40, 1.6f)),
                "mei", Pose.PlayTheGuitar, Feeling.Sings),
        ];
        var part = new C3_L24_V6 { intersectionNo = things.Length + 1 };
        // Eleven lines: the opening and the five told ones go with the six intro pages, the five
        // asked ones with the slots. That is why intersectionNo is 6.
        Tell(part, ["Come to our party in the park!", .. things.Select(t => t.Told), .. things.Select(t => t.Asked)]);
        part.introPanel = new Node("told")
        {
            With =
            {
                View(Place.Meadow, Mood.Day, 1.5f,
                    AsOne(
                        Friend("panda", 130, Pose.Cheer, .8f, 50).Floating(),
                        Friend("pip", -170, Pose.Wave, .75f, 50).Floating(),
                        Pic("🚐", 0, -40, 820)).Moves(-40, 0, 0, 2.2f),
                    Near("bush", 800, -300, 620)),
                things.Select(t => Later(t.Page)),
            },
        }.Fill();

        // They sit round the cloth; those at its ends are nearer.
        (float X, float Y, float Size)[] seats = [(345, 40, .72f), (-640, -60, .82f), (650, -60, .85f), (0, 40, .78f), (-345, 40, .72f)];
        // Zip pairs by index and stops at the shorter list, so a sixth thing without a sixth seat
        // would get nobody waiting here, and seats[i] below would throw.
        Node[] waiting = [.. things.Zip(seats, (t, s) => Friend(t.Who, s.X, Pose.SitOnTheGround, s.Size, s.Y).Feels(Feeling.Hungry).Looks(0, 8))];
        // The next place shines.
        static Node Ring(Color inside) => Oval(0, 0, 190, 130, inside).Edged(9, Color.White);
        part.slotItems = [.. things.Select((t, i) =>
        {
            var (x, y, size) = seats[i];
            // Both are measured from the slot, which stands at x, y + 70. They put the ring at x *
            // .88 and at -105 for near seats or -50 for far ones, just where the shining rings of
            // quizPanel lie. For Bear at -640, -60 that gives 76.8 and -115, so his ring is at
            // -563.2, -105.
            var (lies, low) = (x * -.12f, (y < 0 ? -105 : -50) - y - 70);
            var ring = Group("empty place", lies, low, 215, 215, Ring("#F0C9B855"));
            // When it is right, the two Instead pieces put this picture in the place of the
            // waiting friend and the empty ring, so they must point to the very nodes that are
            // shown. The friend's y of -70 undoes the slot's + 70, and he stays where he sat. Only
            // what is eaten or drunk also lies on the cloth; cake and ice cream are held as other
            // pictures than the ones dragged.
            return Group($"place of {t.Name}", x, y + 70, 270, 400,
                new Shape { Color = Color.Clear },
                new InventorySlot { slotIdx = i },
                ring,
                Later("right", AsOne(
                    new Instead { of = waiting[i] },
                    new Instead { of = ring },
                    // There is more of it on the cloth.
                    t.Enjoys is Pose.Eat or Pose.Drink ? Pic(t.Picture, lies, low, 205, new Springy()) : null,
                    Friend(t.Who, 0, t.Enjoys, size, -70, t.Name switch { "guitar" => null, "cake" => "🍰", "ice cream" => "🍦", _ => t.Picture }).Feels(t.Feels))));
        })];
        // The stripes widen by 1.43, as the cloth does from 560 to 800, and the last ends at its
        // corner: 460 + 100 = 560. Invariant keeps the decimal point in the path where the system
        // would write a comma. The six things lie at -640 + place * 256, so the napkin with place
        // 1 is at -384. The bone has index 5, and with slots only from 0 to 4 it belongs to
        // nobody.
        part.quizPanel = Later(View(Place.Meadow, 1.6f, 100, 210,
        [
            .. waiting,
            Cut("M -560 0 L 560 0 L 800 220 L -800 220 Z", 8, "#FFF8EE", "#F4E4DA").At(0, 30),
            .. Enumerable.Range(0, 6).Select(i => -560 + i * 204).Select(x =>
                Cut(FormattableString.Invariant($"M {x} 0 L {x + 100} 0 L {(x + 100) * 1.43f} 220 L {x * 1.43f} 220 Z"), 0, "#F2647A88").At(0, 30)),
            AsOne([new TurnsWithQuestions { First = things.Length + 1 }, .. seats.Select(s => Later(Ring("#FFD23F").At(s.X * .88f, s.Y < 0 ? -105 : -50)))]),
            .. part.slotItems,
            // The dog isn't there.
            .. things.Select(t => t.Picture).Append("🦴").Zip([1, 4, 2, 5, 0, 3], (thing, place) => (thing, place)).Select((lies, i) => DropQuiz.Lying(lies.thing, i, -640 + lies.place * 256, -278, 245)),
        ]));
        return On(Place.Meadow, Scene(part, new DragDropPart(), part.introPanel, part.quizPanel, part.wrongSign = WrongSign(150)));
    }
}
