/*
 * Builds a game in which nine plane parts are dragged into place, three to each of three planes. A
 * part's position in the list is the number shared by its question, its slot and its draggable
 * item, and its group of three picks the colour, the sheet and the pilot. V7 makes the slots
 * first, because the sheets then take them in and hang the take-off on the last slot of each
 * plane.
 */
namespace Kestova.Camps;

// Robot's planes are put together, and somebody flies off in each of them.
public sealed partial class C3_L21
{
    public Node V7()
    {
        (string Line, string Part, float X, float Y, float Width, float Height)[] parts =
        [
            ("Let's build a plane! Here is its body.", "body", 0, 0, 760, 270),
            ("Now the tail. It's small.", "tail", 285, 140, 190, 190),
            ("And now the wing!", "wing", 10, -100, 330, 190),
            ("One more plane! First the body.", "body", 0, 0, 760, 270),
            ("It can't fly without a wing.", "wing", 10, -100, 330, 190),
            ("And it needs a wheel to land.", "wheel", -230, -140, 150, 150),
            ("Look at this plane from above! Here is its body.", "body from above", 0, 0, 300, 500),
            ("It has two wings. Put one on!", "wing from above", -205, 20, 330, 150),
            ("And the other wing!", "wing from above", 205, 20, 330, 150),
        ];
        // i / 3 picks the colour: parts 0 to 2 are red, 3 to 5 blue, 6 to 8 green. A tenth part
        // would need a fourth colour and a fourth pilot, as both arrays would be read past their
        // end.
        string[] colours = ["red", "blue", "green"];
        var part = new C3_L21_V7 { itemsCountPerPanel = 3, problems = [.. parts.Select(p => Ask(p.Line))] };
        // One scale for width and height keeps the shape, so the same picture serves in the slot,
        // at 1, and smaller among the parts to choose.
        Node Look(int i, float scale) => Stretched($"{colours[i / 3]} {parts[i].Part}", 0, 0, parts[i].Width * scale, parts[i].Height * scale);
        part.slotItems = [.. parts.Select((p, i) => Group($"place {i}",
            p.X, p.Y, p.Width, p.Height, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
            Stretched($"missing {p.Part}", 0, 0, p.Width, p.Height),
            Later("right", Group("", 0, 0, p.Width, p.Height, new PopUp(), Look(i, 1)))))];
        Node[] pilots =
        [
            Friend("pip", -150, Pose.Cheer, .62f, 20).Floating(),
            Friend("🐁", -150, Pose.Cheer, .9f, 70).Floating(),
            Friend("🐸", 0, Pose.Cheer, .45f, -110).Floating(),
        ];
        part.panelList = [.. parts.Index().Chunk(3).Select((panel, p) =>
        {
            // It stands on trestles until it flies. The last one lies on a table, and flies straight up to the moon.
            var rest = p < 2 ? AsOne(new[] { -60f, 330 }.SelectMany(x => new[] { Box(x, -80, 30, 280, 8, "#FFC05C", "#D98A2B"), Box(x, 20, 190, 36, 14, "#6CB4FF", "#2F7FD6") })) : Plank(150, 205, 1000, 600);
            var pilot = Later(AsOne(p < 2 ? Pic("💨", 450, -30, 190) : Pic("🔥", 0, -330, 230).Turned(180), pilots[p]));
            var sky = Later(p < 2
                ? AsOne(Landscape(new(p == 0 ? Place.Hills : Place.Beach), 1.4f, 200, 40), Near("small cloud", 760, 330, 420))
                : AsOne(Landscape(new(Place.Hills, Mood.Night), 1.4f, 200, 40), Pic("🌕", 720, 240, 330)));
            // p * 3 + 2 is the last part of a plane: 2, 5 and 8. Its "right" group brings the
            // pilot and the sky to life, so a panel must have exactly three parts.
            part.slotItems[p * 3 + 2]["right"].Add(new ComesAlive { Does = pilot });
            part.slotItems[p * 3 + 2]["right"].Add(new ComesAlive { Waits = rest, Does = sky });
            var built = panel.Select(i => part.slotItems[i.Index]);
            var sheet = Group($"plane {p + 1}", 0, 0, World.Width, World.Height,
                rest,
                sky,
                Group("plane", 150, p < 2 ? 170 : 200, 760, 500, p < 2 ? [pilot, .. built] : [.. built, pilot]).Sized(p < 2 ? 1.3f : 1.1f),
                AsOne(panel.Select((i, at) =>
                {
                    // The body of 760 by 270 gets min(400 / 760, 270 / 270) = .53 and is 400 wide.
                    // The wing would get 400 / 330 = 1.21, is held at .95, and is 313 wide.
                    const float size = 400, high = 270;
                    // Small parts stay smaller than the body.
                    var scale = Math.Min(.95f, Math.Min(size / i.Item.Width, high / i.Item.Height));
                    // The remainder mixes the places, so that the parts never lie in the order in
                    // which they are asked for: the first sheet has them at 150, -270 and 570, the
                    // second at 570, 150 and -270, the third at -270, 570 and 150.
                    return Group($"home of part {i.Index}", 150 + (at * 2 + 1 + p) % 3 * 420 - 420, -230, size, high,
                        Group($"part {i.Index}",
                            0, 0, size, high, new Shape { Color = Color.Clear }, new DraggableItem { itemIdx = i.Index },
                            Look(i.Index, scale)));
                })));
            return p == 0 ? sheet : Later(sheet);
        })];
        return On(Place.Laboratory, Scene(part,
        [
            new DragDropPart(),
            // The second one is built outside.
            Landscape(Place.Laboratory, 1.4f, 260, 60),
            WithEachQuestion(parts.Select((_, i) => i / 3 == 1 ? AsOne(Landscape(Place.Hills, 1.3f, 0, 100), Runway()) : AsOne())),
            .. part.panelList,
            Friend("robot", -730, Pose.Hold, 1.1f, -430, "🔧").FacingRight(),
            part.wrongSign = WrongSign(160),
        ]));
    }
}
