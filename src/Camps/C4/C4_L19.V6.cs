/*
 * Builds a scene in which four knitted things are dragged from a line to the animals that ask for
 * them. One table holds thing, animal, question and reply, and from each row come a card, a target
 * and an entry for the reply. They are tied together by an item type: the slot accepts it, the
 * C4_L19_V6 remembers it, and Respond finds the reply by it before the next question.
 */
namespace Kestova.Camps;

// Grandma has knitted, and nobody wants what seems to be made for them.
public sealed partial class C4_L19
{
    // It is cold, and Grandma has made something for everybody.
    public Node V6()
    {
        (string Thing, Sprite Picture, float Size, string Who, Vector2 At, float Wears, Node Cold, Node Warm, string Asked, string Reply, string Voice)[] gifts =
        [
            ("tiny hat", "🎩", 90, "giraffe", new(560, 110), 420, Pic("giraffe stands", 620, 110, 960).Trembles(.3f), AsOne(Pic("giraffe stands", 620, 110, 960), Pic("🎩", 500, 428, 110).Turned(8)),
                "The giraffe wants the tiny hat. Give it to her!", "It's tiny, and it's very pretty!", "rabbit"),
            ("long scarf", HangingLong, 440, "mouse", new(560, -200), 360, Pic("🐁", 560, -200, 230).Trembles(.3f),
                AsOne(Pic(LongScarf, 560, -230, 760), Pic("🐁", 560, -90, 230).Floating(), Pic("💤", 720, 60, 150).Comes(.5f)),
                "The mouse wants the long scarf.", "It's so long! Now it's my bed.", "mouse"),
            ("big hat", BigHat, 330, "penguin", new(560, -20), 420, Friend("🐧", 560, Pose.Stand, 1.5f, -360).Trembles(.3f),
                AsOne(Friend("🐧", 560, Pose.Cheer, 1.5f, -360), Pic("🎩", 560, 130, 560)),
                "The penguin wants the big hat.", "Help! It's so big that I can't see!", "panda"),
            ("short scarf", HangingShort, 440, "elephant", new(560, 40), 420, Pic("elephant stands", 640, -50, 700), AsOne(Pic("elephant smiles", 640, -50, 700), Pic(NeckScarf, 400, -100, 200)),
                "And the elephant wants the short scarf!", "It's short, but now my nose is warm.", "bear"),
        ];
        // Gift i has types[i + 1] in the answers, replies, cards and slots alike, so a change in
        // one place needs the same in the others. Four gifts need at least five values. None must
        // not fall to a gift, because CorrectAnswer starts no reply for it.
        var types = Enum.GetValues<Item.ItemType>();
        var part = new C4_L19_V6 { introSectionCount = 1, putsBack = true, answerTypeList = [.. gifts.Select((_, i) => types[i + 1])] };
        Tell(part,
        [
            ("grandma", "Brrr! It's cold! I have something for everybody."),
            ("grandma", "Look! This scarf is long, and that one is short."),
            .. gifts.Select(g => ("grandma", g.Asked)),
        ]);
        part.introContentList = [.. gifts.Select((g, i) => new ContentList_C4_L19_V6
        {
            description = g.Reply,
            audio = Spoken(g.Reply, g.Voice),
            identifier = types[i + 1],
        })];
        // Cards are all 195 by 440, and the picture hangs from the upper edge by its anchors. The
        // tiny hat (90) takes .27 to .73 of the width and the top fifth; a scarf (440) reaches
        // from -.63 to 1.63, beyond the card on both sides, and down to its lower edge.
        part.cards = [.. gifts.Select((g, i) => new Node(g.Thing)
        {
            Size = new(195, 440),
            With =
            {
                new Shape { Color = Color.Clear },
                // From the line down.
                new Node("look")
                {
                    Size = Vector2.Zero,
                    AnchorMin = new(.5f - g.Size / 390, 1 - g.Size / 440),
                    AnchorMax = new(.5f + g.Size / 390, 1),
                    With = { new Picture(g.Picture) { Touchable = false } },
                },
                WrongSign(150),
            },
        }.Add(new Item { itemType = types[i + 1] }))];
        // With its middle at 20 a card of 440 ends at 240, right at the line, which falls from 250
        // to 236.
        part.itemTranforms = [.. part.cards.Select((card, i) => card.Node.Stands(-395 + i * 190, 20))];
        part.target_objs = [.. gifts.Select((g, i) =>
        {
            var place = Group("place", g.At.X, g.At.Y, g.Wears, g.Wears, new Shape { Color = Color.Clear });
            place.Add(new Slot { acceptedItemType = types[i + 1] });
            // The warm picture takes the place of the shivering one and of the slot. Both have to
            // be the very nodes that are put into the group below.
            var then = AsOne(new Instead { of = g.Cold }, new Instead { of = place }, g.Warm, Pic("❤️", 760, 330, 190).Comes(.1f));
            then.Touchable = false;
            return Later(Group(g.Who, 0, 0, 0, 0, g.Cold, place, Later("then", then)));
        })];
        // Cards come after the animals, so that a dragged one passes in front of them.
        return On(Place.Snow, Scene(part,
            View(Place.Snow, 1.3f, 100, 40,
                Friend("grandma", -330, Pose.Cheer, 1.5f, -480),
                Pic("🎁", 430, -160, 620).Comes(.5f), Pic("🧶", 60, -330, 230)),
            View(Place.Snow, 1.3f, 100, 40,
                Friend("grandma", -600, Pose.Point, 1.35f, -480).FacingRight(),
                Cord("#C98E5C", 12, new(-220, 400), new(280, 380), new(780, 400)),
                AsOne(SideBySide(2, 1000).Select(x => Box(280 + x, -10, 30, 860, 12, "#B97B4B", "#8A5A3C"))),
                Pic(HangingLong, 50, 20, 740).Floating().Comes(.3f),
                Pic(HangingShort, 480, 20, 740).Floating().Comes(1.6f)),
            Later(Group("excercise", 0, 0, World.Width, World.Height,
            [
                Cord("#C98E5C", 9, new(-1000, 250), new(315, 236)),
                Box(315, -60, 26, 620, 12, "#B97B4B", "#8A5A3C"),
                Friend("grandma", -790, Pose.Clap, 1.1f, -400).FacingRight(),
                .. part.target_objs,
                .. part.itemTranforms,
            ]))));
    }
}
