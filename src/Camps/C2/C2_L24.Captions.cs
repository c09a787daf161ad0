/*
 * Builds a quiz in which a child finishes the sentence that belongs to a photo. One row of pages
 * holds what a question needs: sentence, missing word, tile picture, photo name and landscape. V5
 * cuts the rows into lists that share the page index, while the tiles follow a shuffled order and
 * are tied to the questions by the gap word alone. The scene is put together last, because the
 * part first needs the photo and label nodes.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Each photo needs a word. It lies where it was taken.
public sealed partial class C2_L24
{
    public Node V5()
    {
        (string Line, string Gap, Sprite Picture, string Photo, Node Where)[] pages =
        [
            ("It's cold on the …", "train", "🚂", "train", Landscape(new(Place.Station, Mood.Snow), 1.25f, 0, 60)),
            ("Fox likes his …", "soup", "soup", "soup", Landscape(new(Place.Kitchen), 1.25f, 0, 60)),
            ("Who is it? It's a …", "clown", "🤡", "clown", Landscape(new(Place.Circus), 1.25f, 0, 60)),
            ("The little bird is playing …", "chess", "chessboard", "chess", Landscape(new(Place.Park), 1.25f, 0, 60)),
            ("Our house is in a …", "tree", "🌳", "tree house", Landscape(new(Place.Forest, Mood.Evening), 1.25f, 0, 60)),
            ("Panda is playing the …", "piano", "🎹", "panda", Landscape(new(Place.Theatre), 1.25f, 0, 60)),
            ("Mouse has a little …", "boat", "⛵", "boat", Landscape(new(Place.Sea, Mood.Evening), 1.25f, 0, 60)),
            ("The snail is under the …", "sunflower", "🌻", "snail", Landscape(new(Place.Garden, Mood.Night), 1.25f, 0, 60)),
            ("This is a photo of my …", "cat", "🐈", "cat", Landscape(new(Place.LivingRoom), 1.25f, 0, 60)),
            ("It's moving! Who's dancing? It's …", "Fox", "🦊", "dance", Landscape(new(Place.Party), 1.25f, 0, 60)),
        ];
        // Tile slot i shows pages[order[i]], so slot 0 is tree and train, the first answer, waits
        // in slot 6. Each index from 0 to 9 must stand here once, or a question has no tile.
        int[] order = [4, 8, 1, 6, 3, 9, 0, 7, 2, 5];
        var photo = Pic(Snapshot(pages[0].Photo), -500, 20, 830,
            new AnimateSpriteList { isAuto = false, isStop = true, anim_interval = .35f, charSprites = [Snapshot("dance"), Snapshot("dance then")] }).Turned(3).Floating();
        var (line, gap) = (Text("", 66, 0, 70, 860, 130, weight: 800), Text("", 84, 0, 0, 460, 130, Color.Orange, weight: 800));
        // The gap word is both _answer and _identifier, so no two pages may share one. "It's cold
        // on the …" is spoken as "It's cold on the what?", which needs the space before the dots.
        // Tiles stand at x 150, 440 and 730; from slot 3 on they start far below, at y -2000.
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
            itemObjs = [.. order.Select((page, i) => ItemNode(pages[page].Gap, 270, 250, 150 + i % 3 * 290, i < 3 ? -150 : -2000))],
        };
        return On(Place.Library, Scene(part,
        [
            WithEachQuestion(pages.Select(p => p.Where)),
            photo,
            Panel("sentence", 440, 190, 920, 290, "#FFF6E0",
                line,
                Group("gap", 0, -62, 500, 130, new Shape { Color = "#E4F1FF", Radius = 40, Touchable = false }, gap)),
            .. part.itemObjs,
            FewAtOnce.Of(part.itemObjs, atOnce: 3),
        ]));
    }
}
