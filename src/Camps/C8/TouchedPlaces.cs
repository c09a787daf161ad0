/*
 * Ties each touch-drag part to one item type and one slot type by closing TouchDragPart over the
 * pair. The classes add no members, so their behaviour comes from TouchDragPart, TouchItem and
 * Slot, and a change there reaches all of them. They differ only in identity: a type test for one
 * pair's item does not match another's.
 */
namespace Kestova.Camps;

// Parts in which pictures are completed by cards that touch their places, each with cards and places of its own.

public class Collider_Drag_C8_L14_V3 : TouchDragPart<Item_C8_L14_V3, Slot_C8_L14_V3>;
public class Item_C8_L14_V3 : TouchItem;
public class Slot_C8_L14_V3 : Slot;

public class Item_C8_L15_V3 : TouchItem;
public class Slot_C8_L15_V3 : Slot;

/// <summary>
/// The 3 says nothing about the pair; go by the type arguments, here the L17_V5 item and slot.
/// </summary>
public class Collider_Drag3 : TouchDragPart<Item_C8_L17_V5, Slot_C8_L17_V5>;
public class Item_C8_L17_V5 : TouchItem;
public class Slot_C8_L17_V5 : Slot;

public class Collider_Drag4 : TouchDragPart<Item_C8_L18_V3, Slot_C8_L18_V3>;
public class Item_C8_L18_V3 : TouchItem;
public class Slot_C8_L18_V3 : Slot;

public class Collider_Drag5 : TouchDragPart<Item_C8_L20_V3, Slot_C8_L20_V3>;
public class Item_C8_L20_V3 : TouchItem;
public class Slot_C8_L20_V3 : Slot;

public class Collider_Drag6 : TouchDragPart<Item_C8_L21_V2, Slot_C8_L21_V2>;
public class Item_C8_L21_V2 : TouchItem;
public class Slot_C8_L21_V2 : Slot;

public class Collider_Drag_C8_L22_V2 : TouchDragPart<Item_C8_L22_V2, Slot_C8_L22_V2>;
public class Item_C8_L22_V2 : TouchItem;
public class Slot_C8_L22_V2 : Slot;

/// <summary>
/// Three parts take L22 pairs: V2, V3 and V5. None of these items derives from another, so they
/// can't be swapped between parts.
/// </summary>
public class Collider_Drag8 : TouchDragPart<Item_C8_L22_V3, Slot_C8_L22_V3>;
public class Item_C8_L22_V3 : TouchItem;
public class Slot_C8_L22_V3 : Slot;

public class Collider_Drag_C8_L22_V5 : TouchDragPart<Item_C8_L22_V5, Slot_C8_L22_V5>;
public class Item_C8_L22_V5 : TouchItem;
public class Slot_C8_L22_V5 : Slot;

public class Collider_Drag9 : TouchDragPart<Item_C8_L23_V2, Slot_C8_L23_V2>;
public class Item_C8_L23_V2 : TouchItem;
public class Slot_C8_L23_V2 : Slot;

public class Collider_Drag10 : TouchDragPart<Item_C8_L23_V3, Slot_C8_L23_V3>;
public class Item_C8_L23_V3 : TouchItem;
public class Slot_C8_L23_V3 : Slot;

public class Collider_Drag_C8_L23_V5 : TouchDragPart<Item_C8_L23_V5, Slot_C8_L23_V5>;
public class Item_C8_L23_V5 : TouchItem;
public class Slot_C8_L23_V5 : Slot;

public class Collider_Drag11 : TouchDragPart<Item_C8_L24_V2, Slot_C8_L24_V2>;
public class Item_C8_L24_V2 : TouchItem;
public class Slot_C8_L24_V2 : Slot;
