/*
 * Builds ten sentences with a gap for a C2_L24_V5 part. One row of the table gives the line, the
 * word, the photo and the landscape, so a question's pieces can't drift apart. The dancing fox
 * must stay the tenth row, since the part runs its film at index 9.
 */
namespace Kestova.Camps;

// Each photo lies where it was taken, and the word that its sentence lacks is read.
public sealed partial class C2_L24
{
    public Node V5()
    {
        (string Line, string Gap, string Photo, Node Where)[] pages =
        [
            ("It's cold on the …", "train", "train", Landscape(Place.Snow, 1.25f, 0, 60)),
            ("Fox likes his …", "soup", "soup", Landscape(Place.Kitchen, 1.25f, 0, 60)),
            ("Who is it? It's a …", "clown", "clown", Landscape(Place.Circus, 1.25f, 0, 60)),
            ("The little bird is playing …", "chess", "chess", Landscape(Place.Park, 1.25f, 0, 60)),
            ("Our house is in a …", "tree", "tree house", Landscape(new(Place.Forest, Mood.Evening), 1.25f, 0, 60)),
            ("Panda is playing the …", "piano", "panda", Landscape(Place.Theatre, 1.25f, 0, 60)),
            ("Mouse has a little …", "boat", "boat", Landscape(new(Place.Sea, Mood.Evening), 1.25f, 0, 60)),
            ("The snail is under the …", "sunflower", "snail", Landscape(new(Place.Garden, Mood.Night), 1.25f, 0, 60)),
            ("This is a photo of Mei's …", "cat", "cat", Landscape(Place.LivingRoom, 1.25f, 0, 60)),
            ("Look! He's a dancing …", "fox", "dance", Landscape(Place.Party, 1.25f, 0, 60)),
        ];
        // Mixes the word cards: card 0 is "tree", card 1 "cat", card 2 "soup". items and itemObjs
        // both go through this list and so agree index by index.
        int[] order = [4, 8, 1, 6, 3, 9, 0, 7, 2, 5];
        // The film sits on the photo's own node, where ShowPicture looks for it, and stands still
        // until then.
        var photo = Pic(InPhoto(pages[0].Photo), -500, 90, 940,
            new AnimateSpriteList { isAuto = false, isStop = true, anim_interval = .35f, charSprites = [InPhoto("dance"), InPhoto("dance", then: true)] });
        var (line, gap) = (Text("", 76, -290, -446, 1200, 130, weight: 800), Text("", 84, 0, 0, 460, 130, Color.Orange, weight: 800));
        var part = new C2_L24_V5
        {
            questionImg = photo.Get<Picture>(),
            extraText = line.Get<Label>(),
            putText = gap.Get<Label>(),
            spriteList = [.. pages.Select(p => InPhoto(p.Photo))],
            thenList = [.. pages.Select(p => InPhoto(p.Photo, then: true))],
            problems = [.. pages.Select(p => new Question
            {
                _questionText = p.Line,
                _questionAudio = Spoken(p.Line),
                _answer = p.Gap,
            })],
            items = [.. order.Select(i => new TapItem { _identifier = pages[i].Gap })],
            itemObjs = [.. order.Select((page, i) => ItemNode(pages[page].Gap, 440, 150, 650, i < 3 ? 170 - i * 180 : -2000))],
        };
        foreach (var item in part.itemObjs) item["text"].Get<Label>()!.FontSize = 78;
        // Three words are offered at a time, the answer and two others. The pairs at the end, one
        // for each question, count cards in itemObjs and not rows: "3,7" puts boat and sunflower
        // beside train. Whoever changes order must work out the pairs anew, and a pair must not
        // hold its own answer.
        return On(Place.Library, Scene(part,
        [
            WithEachQuestion(pages.Select(p => p.Where)),
            photo,
            // It is written on the photo's white rim.
            Box(0, 0, World.Width, World.Height, 0, Color.Clear).Edged(36, "#FFFDF6"),
            Box(0, -450, World.Width, 180, 0, "#FFFDF6"),
            line,
            Group("gap", 610, -446, 500, 130, new Shape { Color = "#CFE6FF", Radius = 40, Touchable = false }, gap),
            .. part.itemObjs,
            // Whatever else could be the missing word.
            FewAtOnce.Of(part.itemObjs, null, 3, "3,7", "1,3", "0,1", "2,9", "3,6", "4,6", "1,6", "0,3", "2,3", "1,8"),
        ]));
    }
}
