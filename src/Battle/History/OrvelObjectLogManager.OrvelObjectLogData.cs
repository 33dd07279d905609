/*
 * Copies a placed object into plain values and can write them back to a new block. The constructor
 * reads the object, and ApplyTo restores the block states through the block's own setters.
 * Position and id are recorded but not applied there, so the caller has to see to them.
 */
using System.Numerics;

namespace Orvel.InGame;

public sealed partial class OrvelObjectLogManager
{
    /// <summary>
    /// Stored in objecttype, which tells whether the block states of a record were filled.
    /// </summary>
    public const int ORVELOBJ_LOGDATA_OBJTYPE_ORVELBLOCKOBJ = 0;
    public const int ORVELOBJ_LOGDATA_OBJTYPE_DISTURBOBJ = 1;

    /// <summary>One object of the structure. What a disturbance has left has only a kind and a place.</summary>
    public sealed class OrvelObjectLogData
    {
        /// <summary>
        /// Leaves everything at its default, for a record that is filled through its properties.
        /// </summary>
        public OrvelObjectLogData()
        {
        }

        /// <summary>
        /// Place and id are read from whatever is given; the block states keep their defaults
        /// unless it is an OrvelObject.
        /// </summary>
        public OrvelObjectLogData(OrvelObjectBase placed)
        {
            // Whatever is not an OrvelObject counts as a disturbance.
            objecttype = placed is OrvelObject ? ORVELOBJ_LOGDATA_OBJTYPE_ORVELBLOCKOBJ : ORVELOBJ_LOGDATA_OBJTYPE_DISTURBOBJ;
            (position, rotation, localScale, id) = (placed.Object.WorldPosition, placed.Object.WorldAngle, placed.Object.Scale, placed.id);
            // A fallen disturbance has its kind in StatusType, which shares the field that holds
            // spawnKindNum for blocks.
            if (placed is DisturbOrvelObject fallen)
                spawnKindNum = fallen.StatusType;
            if (placed is not OrvelObject block)
                return;
            (spawnCount, spawnKindNum, spawnType, spawnTypeNum) = (block.spawnCount, block.spawnKindNum, block.spawnType, block.spawnTypeNum);
            (isRock, isHitGround, isIgnoreOrvelBlock) = (block.isRock, block.isHitGround, block.isIgnoreOrvelBlock);
            (isFreeze, freezeTurn) = (block.isFreeze, block.freezeTurn);
            (isOnFire, onfireTurn, onfireDamage) = (block.isOnFire, block.onfireTurn, block.onfireDamage);
            (isMassUp, massUpParam) = (block.isMassUp, block.massUpParam);
            (isAdhesive, adhesiveTurn) = (block.IsAdhesive, block.adhesiveTurn);
            (disturbFallDamageRateType, disturbFallDamageValue) = (block.disturbFallDamageRateType, block.disturbFallDamageValue);
        }

        public int objecttype { get; set; }
        public int spawnCount { get; set; }
        public int spawnKindNum { get; set; }
        public int spawnType { get; set; }
        public int spawnTypeNum { get; set; }
        public Vector2 position { get; set; }
        public float rotation { get; set; }
        public Vector2 localScale { get; set; }
        public int id { get; set; }
        public bool isRock { get; set; }
        public bool isFreeze { get; set; }
        public int freezeTurn { get; set; }
        public bool isHitGround { get; set; }
        public bool isOnFire { get; set; }
        public int onfireTurn { get; set; }
        public int onfireDamage { get; set; }
        public bool isMassUp { get; set; }
        public float massUpParam { get; set; }
        public int disturbFallDamageRateType { get; set; }
        public int disturbFallDamageValue { get; set; }
        public bool isIgnoreOrvelBlock { get; set; }
        public bool isAdhesive { get; set; }
        public int adhesiveTurn { get; set; }

        /// <summary>Gives a new block the states of the logged one.</summary>
        public void ApplyTo(OrvelObject block, OrvelBattleMain battle)
        {
            (block.spawnCount, block.spawnKindNum, block.spawnType, block.spawnTypeNum) = (spawnCount, spawnKindNum, spawnType, spawnTypeNum);
            // Angle and scale are set here, but the logged position is not.
            block.Object.WorldAngle = rotation;
            block.Object.Scale = localScale;
            // States are switched on but not off: a false value leaves the block as it is, which
            // is why it should be a new one. The turns and strengths are passed along, so a block
            // logged with freezeTurn 2 is frozen with 2 again.
            if (isRock)
                block.SetRock();
            if (isFreeze)
                block.SetFreeze(freezeTurn);
            if (isOnFire)
                block.SetOnFire(onfireTurn, onfireDamage, battle);
            if (isMassUp)
                block.SetMassUp(massUpParam);
            if (isAdhesive)
                block.SetAdhesiveBlock(adhesiveTurn);
            // Applied without a condition, unlike the states above. The flags after it are written
            // last, so no setter has the final word on them, and the block counts as set and no
            // longer falling.
            block.SetDropDamage(disturbFallDamageRateType, disturbFallDamageValue);
            (block.isHitGround, block.isIgnoreOrvelBlock, block.isSetted, block.isFall) = (isHitGround, isIgnoreOrvelBlock, true, false);
        }
    }
}
