namespace Kestova.Lessons;

/// <summary>What hangs in a wardrobe is worn by whoever puts it on: <c>Friend("owl", 300).PutsOn("👕", "🧢")</c>.</summary>
public static class Wardrobe
{
    /// <summary>Clothes as they are in their pictures. Whatever else it is sits on the head.</summary>
    public static Node PutsOn(this Node who, params IReadOnlyList<string> things)
    {
        var actor = who.Get<Actor>()!;
        foreach (var thing in things)
            switch (thing)
            {
                case "👕" or "👚" or "👔" or "🎽" or "👗" or "👘" or "jumper" or "raincoat" or ['t', '-', 's', 'h', 'i', 'r', 't', ..]: actor.Shirt = Coats.MainOf(thing); break;
                case "👖": actor.Trousers = Coats.MainOf(thing); break;
                case "👟" or "👞" or "🥿" or "👠": actor.Shoes = Coats.MainOf(thing); break;
                case "pyjamas": actor.Clothes |= Clothes.Pyjamas; break;
                case "slippers": actor.Clothes |= Clothes.Slippers; break;
                case "🧥": actor.Clothes |= Clothes.Coat; break;
                case "🧣": actor.Clothes |= Clothes.Scarf; break;
                case "🧤": actor.Clothes |= Clothes.Gloves; break;
                case "🩳": actor.Clothes |= Clothes.Shorts; break;
                case "👢" or "🥾" or "rubber-boots": actor.Clothes |= Clothes.Boots; break;
                case "👓" or "🕶️" or "🥽" or "round glasses": who.Behind(Make.Pic(thing, 0, 0, 0), .06f, .66f); break;
                default: actor.Wears = thing; break;
            }
        return who;
    }
}
